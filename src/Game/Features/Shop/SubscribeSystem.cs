namespace MainGame;

/// <summary>The weekly subscription, which is not on sale.</summary>
public sealed class SubscribeSystem : ISystem
{
    public bool SubscribeOpen() => false;

    /// <summary>What subscribers pay of a price.</summary>
    public float GetSubscribeDiscount() => 1;

    public bool CanClaimTodayReward() => false;
}
