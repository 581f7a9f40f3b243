using ZendaFramework;

namespace MainGame;

/// <summary>Spells the best word that the open cards can form.</summary>
public sealed class GamePropItem_ShowBest : GamePropItemBase
{
    private const int FewestCards = 5;

    /// <summary>The word that the wand plays next.</summary>
    public MagicWandFoundData magicWandFoundData { get; private set; } = new();

    protected override int ShopPosition => 8;

    protected override int Method => ItemReason.BuyMagicWand;

    protected override LanguageDefine Title => LanguageDefine.PropName_5;

    protected override string ClickReport => GameReportEvents.Prop_Click_Magic;

    public override void Init(GamePanel panel)
    {
        base.Init(panel);
        panel.RegisterEvent(EventID.SlotCardFinish, (_, _) => Refresh());
    }

    /// <summary>Looks for a word; false when the cards hold none.</summary>
    public bool TryFindWord()
    {
        magicWandFoundData = WandSpelling.FindWord(this.GetModel<MagicWandModel>(), Panel.Run.Board);
        return magicWandFoundData.isFind;
    }

    protected override string? GetRefusal()
    {
        var board = Panel.Run.Board;
        var cards = WandSpelling.GetCards(board);
        // Nobody knows the letter of a reel that still turns.
        if (cards.Exists(card => Panel.Board.FindMono(card) is { IsReelTurning: true })) return "";
        if (board.Grid.selectCards.Count > 0) return Say(LanguageDefine.showbest_des1);
        return cards.Count < FewestCards ? Say(LanguageDefine.showbest_des2) : null;
    }

    /// <summary>A wand that the player owns does not turn grey with every card that he takes.</summary>
    protected override bool LooksRefused() => base.LooksRefused() && (Owned == 0 || isGary);

    protected override void OnTap()
    {
        ReportEventClick();
        if (TryRefuse()) return;
        if (TryFindWord()) PayAndUse();
        else Tip.Show(Say(LanguageDefine.showbest_des3));
    }
}
