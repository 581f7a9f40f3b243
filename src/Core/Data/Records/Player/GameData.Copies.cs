namespace MainGame;

/// <summary>How this save stands to its copies on the server.</summary>
public sealed partial class GameData
{
    /// <summary>By account. Null in a save of a version that kept no such marks.</summary>
    public Dictionary<string, CopyMarks>? copyMarks { get; set; }

    /// <summary>Where such a version has noted that a record began anew.</summary>
    public bool lacksRecord
    {
        get => false;
        set
        {
            if (value) ForgetCopies();
        }
    }

    /// <summary>The same for a question between two saves that was not answered.</summary>
    public bool hasOpenChoice { get => false; set => lacksRecord = value; }

    public CopyMarks? FindCopyMarks(string account) => copyMarks?.GetValueOrDefault(account);

    public void SetCopyMarks(string account, CopyMarks marks) => (copyMarks ??= [])[account] = Changed(marks);

    /// <summary>No copy may be replaced unasked any more: it may hold what is missing here.</summary>
    public void ForgetCopies() => copyMarks = Changed(new Dictionary<string, CopyMarks>());

    public override void InitWithDefaultData() => ForgetCopies();
}
