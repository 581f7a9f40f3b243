using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The first full star box: shows where it stands, opens it, and then shows the way into the next level.</summary>
[UIInfoConfig(nameof(GuideStarBoxPanel))]
public sealed class GuideStarBoxPanel : HomeGuide
{
    private const int FirstBox = 1001;

    [Bound] private readonly Node guide1Tip = null!;
    [Bound] private readonly MyButton gotBtn = null!;

    protected override int maxGuide => 1;

    protected override string GuideName => "guide_starBox";

    /// <summary>They wait until the box's reward is taken.</summary>
    protected override bool RestartsHomePopups => false;

    protected override void ShowGuide(int step)
    {
        Lift(Home.Box_HomePanel_Box.Node);
        OnResized();
        Report("3-6");
    }

    protected override void OnResized() => guide1Tip.Position = guide1Tip.Position with { Y = Home.Box_HomePanel_Box.Node.Position.Y };

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, OnGotBtn);
    }

    private void OnGotBtn()
    {
        AudioHelper.PlaySound(1);
        NextGuide();
        Report("3-7");
        if (!Home.CollectBox(OnRewardClosed, FirstBox)) new TryHomepanelGuide().Send();
    }

    private void OnRewardClosed()
    {
        Report("3-8");
        Guides.SetHandGuideUnlock(true);
        new TryHomepanelGuide().Send();
    }
}
