using System.Numerics;

namespace MainGame;

/// <summary>Where a lesson can show covered cards whole without hiding a letter.</summary>
public static class ShowPlaces
{
    private const int MostSteps = 4;

    private static readonly Vector2 Card = new(GlobalVar.Width, GlobalVar.Height);

    /// <summary>The middle of a card that is still on the board lies no further out.</summary>
    private static readonly Vector2 Reach = new(560, 470);

    /// <summary>By half cards, the shortest first.</summary>
    private static readonly Vector2[] Ways =
    [
        .. from x in Enumerable.Range(-MostSteps, 2 * MostSteps + 1)
           from y in Enumerable.Range(-MostSteps, 2 * MostSteps + 1)
           let way = new Vector2(x, y) * Card / 2
           orderby way.Length()
           select way,
    ];

    /// <summary>The nearest free place for each of the cards that has to move.</summary>
    public static Dictionary<BaseCard, Vector2> Find(VantleGrid grid, List<BaseCard> shown)
    {
        var seen = grid.GetCurUnClearedCard().Where(card => !card.selected && (card.FaceUp || shown.Contains(card)))
            .ToDictionary(card => card, card => new Vector2(card.data.posX, card.data.posY));
        var moved = new Dictionary<BaseCard, Vector2>();
        foreach (var card in shown.Where(card => !card.selected && !grid.ItemCanShow(card)))
        {
            var home = seen[card];
            var way = Array.Find(Ways, way => (way == Vector2.Zero || IsWithin(home + way, Reach)) && IsFree(card, home + way));
            if (way != Vector2.Zero) moved[card] = seen[card] = home + way;
        }
        return moved;

        // Neighbours in a row touch; only more than that hides something.
        bool IsFree(BaseCard card, Vector2 place) => !seen.Any(other => other.Key != card && IsWithin(other.Value - place, 0.9f * Card));
    }

    private static bool IsWithin(Vector2 way, Vector2 reach) => Math.Abs(way.X) < reach.X && Math.Abs(way.Y) < reach.Y;
}
