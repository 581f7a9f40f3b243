using System.Numerics;

namespace MainGame;

/// <summary>Finds room for something that appears among the cards.</summary>
public static class EmptyPlaces
{
    /// <summary>The first free place along the right, the left, the top or the bottom edge; null on a full board.</summary>
    /// <param name="board">The size of the board, in board units as all here.</param>
    /// <param name="place">The size that is needed.</param>
    public static EmptyPosData? GetEmptyPosData(this VantleGrid grid, Vector2 board, Vector2 place)
    {
        var cards = grid.GetCurUnClearedCard();
        var end = (board - place) / 2;
        return Find(Up(end.X), 2) ?? Find(Up(-end.X), 1) ?? Find(Along(end.Y), 2) ?? Find(Along(-end.Y), 1);

        IEnumerable<Vector2> Up(float x) => Steps(end.Y).Select(y => new Vector2(x, y));

        IEnumerable<Vector2> Along(float y) => Steps(end.X).Select(x => new Vector2(x, y));

        EmptyPosData? Find(IEnumerable<Vector2> centres, int direction) =>
            centres.Where(IsFree).Select(centre => new EmptyPosData(centre, direction)).FirstOrDefault();

        bool IsFree(Vector2 centre) => !cards.Exists(card => GridHelper.AreRectanglesOverlapping(
            centre.X, centre.Y, place.X, place.Y, card.data.posX, card.data.posY, GlobalVar.Width, GlobalVar.Height));
    }

    private static IEnumerable<float> Steps(float end)
    {
        for (var at = -end; at <= end; at++) yield return at;
    }
}
