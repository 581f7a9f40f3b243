using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <remarks>
/// A desktop window has no unsafe edges: the safe area is the whole window, less the panel's own margins and a banner.
/// </remarks>
public abstract partial class AbstractPanel
{
    private const float BannerHeight = 200;

    /// <summary>Tells whether a banner is on the screen; the ad layer sets it.</summary>
    public static Func<bool> IsBannerShowing { get; set; } = static () => false;

    /// <summary>Extra room above and below the safe area, in canvas units.</summary>
    public float safeAreaTopOffset { get; set; }

    public float safeAreaBottomOffset { get; set; }

    /// <summary>The panel may be covered by a banner.</summary>
    public bool ignoreBanner { get; set; }

    protected void FitForBanner(int id, object?[] args) => FitSafeArea();

    /// <summary>Begun whenever the safe area was fitted; ends a frame later, when what lies in it has its new size.</summary>
    protected virtual Task FitForBanner() => Wait.NextFrame(Node);

    private void FitSafeArea()
    {
        if (Node.Find("+SafeArea") is not { } area) return;
        var lift = IsBannerShowing() && !ignoreBanner ? BannerHeight : 0;
        area.OffsetMin = new Vector2(0, safeAreaBottomOffset + lift);
        area.OffsetMax = new Vector2(0, -safeAreaTopOffset);
        FitForBanner().Forget();
    }
}
