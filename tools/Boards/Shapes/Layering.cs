namespace Cardwise.Boards;

/// <summary>Lays cards down one after another.</summary>
static class Layering
{
    /// <summary>
    /// Gives every card the lowest layer above all cards it lies on. Of two cards that meet the one of lesser height is
    /// the lower; of equal ones it is the inner, then the upper one.
    /// </summary>
    public static List<Spot> Stack(IEnumerable<(int X, int Y, double Height)> places)
    {
        var laid = new List<Spot>();
        foreach (var (x, y, _) in places.OrderBy(p => p.Height).ThenBy(p => Math.Abs(p.X)).ThenBy(p => -p.Y))
        {
            var spot = new Spot(0, x, y);
            var below = laid.Where(s => s.Meets(spot)).Select(s => s.Layer).DefaultIfEmpty(0).Max();
            laid.Add(spot with { Layer = below + 1 });
        }

        return laid;
    }
}
