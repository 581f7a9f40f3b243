using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about new letters: the booster asks first, and the lesson points at the answer.</summary>
[UIInfoConfig(nameof(GuideShufflePanel))]
public sealed class GuideShufflePanel : BoosterGuide
{
    protected override int maxGuide => 2;

    protected override GamePropItemBase Booster => Screen.Shuffle;

    private static PropUsePanel? Question => UIMgr.S.FindPanel<PropUsePanel>();

    protected override void ShowUse()
    {
        IsDimmed = false;
        PointAt(Question!.UseBtn);
    }

    protected override void CheckStep()
    {
        var isAsking = Question is { hasOpen: true };
        if (curGuide == 1 && isAsking) NextGuide();
        else if (curGuide == 2 && !isAsking) CloseSelfPanel();
    }
}
