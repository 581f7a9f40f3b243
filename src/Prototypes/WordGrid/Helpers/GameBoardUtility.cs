using Model.Tessel;

namespace TesselUtility.Utility;

public static class GameBoardUtility
{
    /// <summary>The scale, at most 1, at which so many tiles of the size of <paramref name="rect"/> fit into an area.</summary>
    public static float GetActiveTileScale(Rect maxRect, Rect rect, int clos, int rows)
    {
        var scale = Fit(maxRect.Height, rect.Height, rows);
        return scale * rect.Width * clos > maxRect.Width ? Fit(maxRect.Width, rect.Width, clos) : scale;
    }

    public static float GetActiveTileScale(Node maxRect, Node rect, int clos, int rows) => GetActiveTileScale(maxRect.Rect, rect.Rect, clos, rows);

    /// <summary>Fits the width, unless the tiles then come within half a unit of the area's height.</summary>
    public static float GetActiveTileScaleByHeight(Node maxRect, Node rect, int clos, int rows)
    {
        var scale = Fit(maxRect.Width, rect.Width, clos);
        return 0.5f + scale * rect.Height * rows > maxRect.Height ? Fit(maxRect.Height, rect.Height, rows) : scale;
    }

    public static float EaseIn(float t) => t * t * t;

    public static float EaseOut(float t) => 1 - EaseIn(1 - t);

    public static Canvas? GetCanvas(Node node) => node.GetAbove<Canvas>();

    public static BoardData CreateBoardData() => new();

    public static SelectableWord CreateSelectableWord(string word, int startRow, int startCol, bool isVertical, bool isReversed) =>
        new(word, startRow, startCol, isVertical, isReversed);

    /// <summary>Takes a word from its letter's list, and the list from the map once it is empty.</summary>
    public static void RemoveWordHelper(string word, char letter, Dictionary<char, List<string>>? remainingWords)
    {
        if (remainingWords == null || !remainingWords.TryGetValue(letter, out var words)) return;
        words.Remove(word);
        if (words.Count == 0) remainingWords.Remove(letter);
    }

    public static void SwapValue<T>(ref T one, ref T other) => (one, other) = (other, one);

    private static float Fit(float room, float tile, int count) => Math.Min(tile, room / count) / tile;
}
