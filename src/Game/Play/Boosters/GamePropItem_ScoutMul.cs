using ZendaFramework;

namespace MainGame;

/// <summary>Doubles the next word. Only one multiplier waits at a time.</summary>
public sealed class GamePropItem_ScoutMul : GamePropItemBase
{
    protected override int ShopPosition => 9;

    protected override int Method => ItemReason.BuyDoubleScore;

    protected override LanguageDefine Title => LanguageDefine.PropName_1;

    protected override string ClickReport => GameReportEvents.Prop_Click_2X_card;

    /// <summary>Gives the player the first one, with a word about what it does.</summary>
    public void ShowGuide()
    {
        Items.AddItem(itemId, 1, ItemReason.BoosterUse);
        Tip.Show(Say(LanguageDefine.Booster_2X_guide), closesSoon: false);
        GamePanel.Guides.Complete(guideName);
    }

    protected override string? GetRefusal() => Panel.Run.GetMultiplier(isUsed: false) > 1 ? Say(LanguageDefine.Booster_2X_toast) : null;

    protected override void OnTap()
    {
        ReportEventClick();
        if (!TryShowShop() && !TryRefuse()) PayAndUse();
    }
}
