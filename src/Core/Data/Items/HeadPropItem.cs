namespace MainGame;

/// <summary>Owned avatars: where others count, this one goes by their ids.</summary>
public sealed class HeadPropItem : PropItemBase
{
    /// <summary>In the order in which they were bought.</summary>
    public List<int> headIds { get; set; } = [];

    public override bool IsEnough(int headId) => headIds.Contains(headId);

    public override void Add(int headId)
    {
        if (!headIds.Contains(headId)) headIds.Add(headId);
    }
}
