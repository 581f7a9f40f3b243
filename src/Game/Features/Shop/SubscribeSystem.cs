namespace MainGame;

/// <summary>The weekly subscription, which is not on sale.</summary>
public sealed class SubscribeSystem : ISystem
{
    public bool SubscribeOpen() => Switches.SubscribeOpen;

    /// <summary>A subscriber has not seen yet that a frame is his.</summary>
    public bool IsShowNewAvatarBoardRedDot() => false;

    /// <summary>What subscribers pay of a price.</summary>
    public float GetSubscribeDiscount() => 1;

    public bool CanClaimTodayReward() => false;

    /// <summary>Gives the day's reward, then runs the callback.</summary>
    public void TryGetTodayReward(Action callback)
    {
    }
}
