using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the wild card: take one into the tray, then add cards to it.</summary>
[UIInfoConfig(nameof(GuideWildPanel))]
public sealed class GuideWildPanel : BoosterGuide
{
    [Bound] private readonly MyButton guide2Btn = null!;

    protected override int maxGuide => 2;

    protected override GamePropItemBase Booster => Screen.Wild;

    protected override void ShowUse()
    {
        Lift(Screen.Tray.Node);
        foreach (var card in Grid.GetTopLayerItems().Union(Grid.selectCards)) Lift(card, takesTaps: true);
        SpeakAbove(Screen.Tray.Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(guide2Btn, NextGuide);
    }

    /// <summary>It is over when the player goes on with the word, or takes the card back.</summary>
    protected override void CheckStep()
    {
        if (curGuide == 2 && Grid.selectCards.Count != 1) NextGuide();
    }
}
