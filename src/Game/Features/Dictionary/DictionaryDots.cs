using Cardwise.Host;

namespace MainGame;

/// <summary>A dot for each page, in a row that slides when there are many. A small one at an end says that more follow there.</summary>
public sealed class DictionaryDots : Component
{
    private const float Height = 24;
    private const float CurrentWidth = 52;
    private const float SmallSize = 14;
    private const float Gap = 16;

    public void Show(PageProgress progress, float seconds)
    {
        while (Node.Children.Count < progress.PageCount) new Node("Dot", Node).Add<Shape>().TakesTaps = false;
        var widths = Enumerable.Range(0, progress.PageCount).Select(page => GetWidth(progress, page)).ToList();
        var left = -(widths.Sum() + Gap * (progress.DotCount - 1)) / 2;
        foreach (var (page, width) in widths.Index())
        {
            var dot = Node.Children[page];
            dot.Get<Shape>()!.StyleName = page == progress.currentScrollIndex ? "current-page-dot" : "page-dot";
            dot.KillTweens();
            dot.SizeTo(new(width, Math.Min(width, Height)), seconds);
            dot.MoveLocalXTo(left + width / 2, seconds);
            if (width > 0) left += width + Gap;
        }
    }

    /// <summary>Nothing is seen of the dots before and behind the row.</summary>
    private static float GetWidth(PageProgress progress, int page)
    {
        if (page == progress.currentScrollIndex) return CurrentWidth;
        var last = progress.FirstDot + progress.DotCount - 1;
        if (page < progress.FirstDot || page > last) return 0;
        var isMoreBehind = page == progress.FirstDot && page > 0 || page == last && page < progress.PageCount - 1;
        return isMoreBehind ? SmallSize : Height;
    }
}
