using ZendaFramework;

namespace MainGame;

/// <summary>
/// The lesson about the multiplier that a film pays for. Any tap ends it: nobody is made to watch one.
/// Nothing opens it at present.
/// </summary>
[UIInfoConfig(nameof(GuideSetMultiplierPanel))]
public sealed class GuideSetMultiplierPanel : PlayGuide
{
    [Bound("Mask")] private readonly MyButton dim = null!;

    protected override int maxGuide => 1;

    protected override void ShowGuide(int step)
    {
        var offer = Screen.Ad_Multiple.Node;
        AskForTap(offer.Get<MyButton>()!);
        Listen(dim, NextGuide);
        SpeakAbove(offer);
    }

    protected override void OnCompleted() => Guides.Complete("guide_propSetMCard");
}
