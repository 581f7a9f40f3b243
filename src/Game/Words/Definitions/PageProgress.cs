namespace MainGame;

/// <summary>The page that is shown and the dots under the pages, of which five are seen at a time.</summary>
public sealed class PageProgress(int pageCount)
{
    private const int SeenDots = 5;

    public int currentScrollIndex { get; private set; }

    /// <summary>The dot that stands for the page.</summary>
    public int progressIndex { get; private set; }

    /// <summary>One dot more than are seen waits at the edge for the row to slide.</summary>
    public int DotCount => Math.Min(pageCount, SeenDots + 1);

    public bool HasPrevious => pageCount > 1 && progressIndex > 0;

    public bool HasNext => pageCount > 1 && progressIndex < Math.Min(SeenDots, pageCount) - 1;

    /// <summary>Turns to the next page (1) or the one before (-1), as far as there is one.</summary>
    /// <returns>Whether the row of dots slides by one while the same dot stays lit.</returns>
    public bool Turn(int step)
    {
        var last = pageCount - 1;
        currentScrollIndex = Math.Clamp(currentScrollIndex + step, 0, last);
        var slides = pageCount > SeenDots && (step > 0
            ? progressIndex == SeenDots - 2 && currentScrollIndex >= SeenDots - 1 && currentScrollIndex < last
            : progressIndex == 1 && currentScrollIndex <= pageCount - SeenDots && currentScrollIndex > 0);
        if (!slides) progressIndex = GetDot(progressIndex + step);
        return slides;
    }

    /// <summary>The outer dots are kept for the first and the last page.</summary>
    private int GetDot(int dot)
    {
        if (pageCount > SeenDots && dot < 1 && currentScrollIndex > 0) return 1;
        if (pageCount > SeenDots && dot > SeenDots - 2 && currentScrollIndex < pageCount - 1) return SeenDots - 2;
        return Math.Clamp(dot, 0, Math.Min(SeenDots, pageCount) - 1);
    }
}
