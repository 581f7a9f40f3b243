namespace Cardwise.Boards;

/// <summary>
/// Rows of cards that lie on each other in any order: one below may be open from the start, and one in the middle last. So the
/// letters of a long word can be in sight together, and those that would be left behind by a part of it come later.
/// </summary>
internal static class Heap
{
    private const int ShortestRow = 2;
    private const int LongestRow = 7;
    private const int MostRows = 5;
    private const int Gap = 140;
    private const int RowStep = 116;
    private const int Middle = 50;

    /// <param name="top">The length of the highest row, or 0 for any.</param>
    /// <returns>Null when the dice made too many rows.</returns>
    public static Shape? Pile(int cards, int top, Random random)
    {
        List<int> rows = top == 0 ? [] : [top];
        for (var left = cards - top; left > 0; left -= rows[^1])
        {
            var length = Math.Min(left, random.Next(ShortestRow, LongestRow + 1));
            rows.Add(left - length == 1 ? length - 1 : length);
        }

        if (rows.Count > MostRows || rows.Min() < ShortestRow)
            return null;
        var places = Enumerable.Range(0, rows.Count).ToArray();
        random.Shuffle(places);
        return new Shape("heap", "", Run.Level,
            from row in Enumerable.Range(0, rows.Count)
            from card in Enumerable.Range(0, rows[row])
            select new Spot(rows.Count - row, (2 * card - rows[row] + 1) * Gap / 2, Middle + (rows.Count - 1 - 2 * places[row]) * RowStep / 2));
    }
}
