namespace MainGame;

/// <summary>The page that is shown and the dots under the pages, of which five are seen at a time.</summary>
public sealed class PageProgress(int pageCount)
{
    private const int MostDots = 5;

    public int currentScrollIndex { get; private set; }

    /// <summary>The dot that stands for the page.</summary>
    public int progressIndex { get; private set; }

    public int PageCount => pageCount;

    public int DotCount => Math.Min(MostDots, pageCount);

    /// <summary>The page that the first dot stands for.</summary>
    public int FirstDot => currentScrollIndex - progressIndex;

    public bool HasPrevious => progressIndex > 0;

    public bool HasNext => progressIndex < DotCount - 1;

    /// <summary>
    /// Turns to the next page (1) or the one before (-1), as far as there is one. With many pages the dots slide by one while the
    /// same dot stays lit; the outer ones are kept for the first and the last page.
    /// </summary>
    public void Turn(int step)
    {
        var page = Math.Clamp(currentScrollIndex + step, 0, pageCount - 1);
        var dot = progressIndex + page - currentScrollIndex;
        if (page > 0) dot = Math.Max(dot, Math.Min(1, DotCount - 1));
        if (page < pageCount - 1) dot = Math.Min(dot, Math.Max(DotCount - 2, 0));
        (currentScrollIndex, progressIndex) = (page, dot);
    }
}
