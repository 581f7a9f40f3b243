using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    private const float HomeHideDelay = 0.3f;

    private Tween? homeHiding;

    /// <summary>A home screen that is put to sleep while something covers it.</summary>
    public AbstractPanel? homepanel { get; set; }

    /// <summary>Waits a moment, for what covers it to have come in.</summary>
    public void HiddleHomepanel()
    {
        homeHiding?.Kill();
        if (homepanel is { Node: var home }) homeHiding = TweenHelper.Delay(HomeHideDelay, () => home.Active = false, home);
    }

    public void ShowHomepanel()
    {
        homeHiding?.Kill();
        if (homepanel is { IsAlive: true }) homepanel.Node.Active = true;
    }
}
