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

    protected override string ClickReport => "Prop_Click_Magic";

    /// <summary>Looks for a word; false when the cards hold none.</summary>
    public bool TryFindWord()
    {
        magicWandFoundData = this.GetModel<MagicWandModel>().FindBestMatch(GameHelper.GetLetterData(MagicWand.GetCards(Panel.Run)), []);
        return magicWandFoundData.isFind;
    }

    protected override string? GetRefusal()
    {
        var run = Panel.Run;
        if (run.Board.Grid.selectCards.Count > 0) return Say(LanguageDefine.showbest_des1);
        return MagicWand.GetCards(run).Count < FewestCards ? Say(LanguageDefine.showbest_des2) : null;
    }

    protected override void Use()
    {
        if (TryFindWord()) PayAndUse();
        else ShowTip(Say(LanguageDefine.showbest_des3));
    }
}
