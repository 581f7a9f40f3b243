/*
 * Checks a play screen at rest against the board behind it and yields a line of text for each
 * difference. FindFaults compares the count of cards left, then takes each card of the grid, tray
 * and piles to its view, whose look, place and readiness for a tap are checked. It reads the live
 * screen as the lines are drawn, so nothing may move until they have been collected.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>Compares a play screen on which nothing moves any more with the rules of its cards.</summary>
internal sealed class RestingBoard(GamePanel play)
{
    private const float Near = 1;

    private readonly LevelBoard board = play.Run.Board;

    /// <summary>What the player sees otherwise than it is, a line each.</summary>
    public IEnumerable<string> FindFaults()
    {
        var left = Figures.Write(board.Grid.GetRemainCardCount());
        var shownLeft = play.Remain.Remain.GetBelow<Text>()!.Value;
        if (shownLeft != left) yield return $"The screen says that {shownLeft} cards are left, and it is {left}";
        var tray = board.Grid.selectCards;
        // Union drops repeats, so a card that is in several lists is checked once. A card outside
        // the tray gets the index -1.
        foreach (var card in board.Grid.GetCurUnClearedCard().Union(tray).Union(board.Extra.leftCardStack).Union(board.Extra.rightCardStack))
            foreach (var fault in play.Board.FindMono(card) is { } view ? FindFaults(view, tray.IndexOf(card)) : ["cannot be seen"])
                yield return $"{Describe(card)} {fault}";
    }

    private IEnumerable<string> FindFaults(CardMono view, int slot)
    {
        var (shown, right) = (view.Node.Find("Face")!.Get<LetterCard>()!.Look, GetLook(view));
        // Properties are found by reflection, so a new one on CardLook is compared without a
        // change here.
        foreach (var trait in typeof(CardLook).GetProperties().Where(trait => trait.Name != nameof(CardLook.Lettering)))
            if (trait.GetValue(shown) is var seen && trait.GetValue(right) is var wanted && !Equals(seen, wanted))
                yield return $"shows {trait.Name} '{seen}' in place of '{wanted}'";
        // A tray card is measured by its global position against its slot, any other by its local
        // position against its home. Only tray cards may be sorted on top: slot 2 without IsTop is
        // a fault even in the right place.
        var (place, home) = slot < 0 ? (view.Node.LocalPosition, view.Home) : (view.Node.Position, play.Tray.GeIndexPos(slot));
        if (Vector2.Distance(place, home) > Near || view.GameSortingOrder.IsTop != slot >= 0) yield return $"lies at {place} in place of {home}";
        if (!view.IsCanClick) yield return "hears no tap";
    }

    private CardLook GetLook(CardMono view)
    {
        // A selected card counts as paired only when exactly two heart cards are selected.
        var isPaired = view.card.selected && board.Grid.GetSelectedHeartCards().Count == 2;
        var look = CardLooks.Of(view.card, view.card.FaceUp, CardMono.ShowsScore, isPaired);
        return look with { IsMarked = view.IsMarked, HasLargeScore = CardMono.HasLargeScore };
    }

    private static string Describe(BaseCard card) =>
        $"The {card.GetType().Name} '{card.data.word}' {(card.selected ? "in the tray" : card.isExtra ? "of the pile" : $"in layer {card.data.layer}")}";
}
