namespace Cardwise.Boards;

/// <summary>Lays cards down one after another.</summary>
internal static class Layering
{
    /// <summary>
    /// Gives every card the lowest layer above all cards it lies on. Of equally high ones the inner is laid first, then the upper.
    /// </summary>
    public static List<Spot> Stack(IEnumerable<Place> places)
    {
        var laid = new List<Spot>();
        foreach (var place in places.OrderBy(p => p.Height).ThenBy(p => Math.Abs(p.X)).ThenByDescending(p => p.Y))
        {
            var spot = new Spot(0, place.X, place.Y);
            var below = laid.Where(s => s.Meets(spot)).Select(s => s.Layer).DefaultIfEmpty(0).Max();
            laid.Add(spot with { Layer = below + 1 });
        }

        return laid;
    }
}
