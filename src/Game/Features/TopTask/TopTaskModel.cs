namespace MainGame;

/// <summary>The top-task race, which does not run yet.</summary>
public sealed class TopTaskModel : IModel
{
    public bool IsUnlock() => false;
}
