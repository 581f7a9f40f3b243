namespace MainGame;

/// <summary>The April-fools packs, which are not on offer yet.</summary>
public sealed class FoolDaySystem : ISystem
{
    public bool CanShow() => false;

    public int GetLeftSec() => 0;
}
