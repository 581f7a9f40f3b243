using ZendaFramework;

namespace MainGame;

/// <summary>Puts a card into the tray that stands for any letter.</summary>
public sealed class GamePropItem_Wild : GamePropItemBase
{
    protected override int ShopPosition => 5;

    protected override int Method => ItemReason.BuyWild;

    protected override LanguageDefine Title => LanguageDefine.PropName_2;

    protected override string ClickReport => GameReportEvents.Prop_Click_Wild;

    protected override string? GetRefusal() => Panel.Run.Board.Grid.Tray.Max() ? Say(LanguageDefine.toast_full_tray_wild_card) : null;
}
