namespace MainGame.Playing;

/// <remarks>Answers to the store's dialog, after a tap on a price.</remarks>
public sealed partial class PlayedGame
{
    /// <summary>Ends in the frame in which the purchase is handed out. Its reward display, if it has one, is about to open.</summary>
    public void ConfirmPurchase()
    {
        var before = GameIAPMgr.S.iapSaveData.totalPurchaseTimes;
        Tap<FreeStorePanel>("GetBtn");
        WaitUntil("the purchase", () => GameIAPMgr.S.iapSaveData.totalPurchaseTimes > before);
    }

    /// <summary>Also closes the tip that says that nothing was bought.</summary>
    public void CancelPurchase()
    {
        Tap<FreeStorePanel>("CancelBtn");
        Tap<IAPTipPanel>("ContinueBtn");
        WaitUntilClosed<IAPTipPanel>();
    }
}
