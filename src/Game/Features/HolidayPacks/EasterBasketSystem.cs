namespace MainGame;

/// <summary>The egg basket, which is not on offer yet.</summary>
public sealed class EasterBasketSystem : ISystem
{
    public bool CanShow() => false;

    public bool HasEggCanRecive() => false;

    public DateTime GetEndTime() => default;
}
