namespace MainGame;

/// <summary>The travel journals, which this build keeps closed.</summary>
public sealed class JournalModel : IModel
{
    public bool IsUnlock() => false;
}
