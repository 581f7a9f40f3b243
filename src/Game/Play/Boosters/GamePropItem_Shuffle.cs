/*
 * Opens PropUsePanel on a tap instead of spending at once as the base button does, and refuses
 * while cards are selected or the grid cannot shuffle.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Gives the board new letters. It asks first, since nothing brings the old ones back.</summary>
public sealed class GamePropItem_Shuffle : GamePropItemBase
{
    protected override int ShopPosition => 7;

    protected override int Method => ItemReason.BuyShuffle;

    protected override LanguageDefine Title => LanguageDefine.PropName_4;

    protected override string ClickReport => GameReportEvents.click_fresh_board_icon;

    protected override string? GetRefusal()
    {
        var grid = Panel.Run.Board.Grid;
        if (grid.selectCards.Count > 0) return Say(LanguageDefine.toast_card_in_tray);
        return grid.CanShuffle() ? null : Say(LanguageDefine.Ad_No_Cards_Available);
    }

    protected override void OnTap()
    {
        // The refusal is checked first, so that nobody is led to the shop for a booster that the
        // board would turn down.
        if (TryRefuse() || TryShowShop()) return;
        PlayReports.Report(ClickReport, [("type", Owned > 0 ? 1 : 0)]);
        PropUsePanel.Open(itemId, isLesson: !GamePanel.Guides.IsComplete(guideName));
    }
}
