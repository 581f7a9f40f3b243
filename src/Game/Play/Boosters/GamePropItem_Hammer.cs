/*
 * Supplies the base button with the hammer's report values, and has it refuse with a message while
 * GetHammerCards finds no card to strike.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Takes any open card off the board.</summary>
public sealed class GamePropItem_Hammer : GamePropItemBase
{
    protected override int ShopPosition => 6;

    protected override int Method => ItemReason.BuyHammer;

    protected override LanguageDefine Title => LanguageDefine.PropName_3;

    protected override string ClickReport => GameReportEvents.Prop_Click_Hammer;

    protected override string? GetRefusal() =>
        Panel.Run.Board.Grid.GetHammerCards().Count > 0 ? null : Say(LanguageDefine.Ad_No_Cards_Available);
}
