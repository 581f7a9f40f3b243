namespace MainGame;

/// <summary>The word missions, which this build has switched off.</summary>
public sealed class DailyTaskModel : IModel
{
    public bool IsOpen() => false;

    public bool IsUnlock() => false;
}
