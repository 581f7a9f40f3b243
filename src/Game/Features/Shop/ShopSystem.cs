namespace MainGame;

/// <summary>Puts offers on the screen. There are none yet.</summary>
public sealed class ShopSystem : ISystem
{
    /// <summary>Shows the offer that suits the moment; false when none does.</summary>
    /// <param name="openPos">Where the player was, for reports.</param>
    public bool TryShowShopPopPanel(int openPos, bool isInGame) => false;

    /// <summary>Shows the offer of the day; false when none is due.</summary>
    public bool TryShowTodayPopPanel() => false;
}
