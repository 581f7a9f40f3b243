/*
 * Checks which reason the board gives when it refuses a card. Each row deals a board, taps letters
 * in turn and expects a refusal at the last tap alone. RefusalView collects the reasons, so an
 * earlier or a second refusal fails as well.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>
/// A magnet brings its partner along, so it needs two places: with eight cards in a tray for nine,
/// M is refused although one place is free.
/// </summary>
public class TapTests
{
    /// <summary>Taps the letters one after the other; the last one is refused.</summary>
    [Theory]
    [InlineData("T / O", "T", CardRefusal.Covered)]
    [InlineData("A B C D E F G H I J", "ABCDEFGHIJ", CardRefusal.TrayFull)]
    [InlineData("S:Seal:4", "S", CardRefusal.Sealed)]
    [InlineData("L:Lock:1", "LL", CardRefusal.Locked)]
    [InlineData("S:Shutter:0", "SS", CardRefusal.Shut)]
    [InlineData("S:ShutterMirror:0", "SS", CardRefusal.Shut)]
    [InlineData("S:ShutterMirror:1", "S", CardRefusal.MirrorFirst)]
    [InlineData("M:Mirror", "M", CardRefusal.MirrorFirst)]
    [InlineData("A H:Head", "AH", CardRefusal.HeadNotFirst)]
    [InlineData("A B C D E F G H M:Magnet:1 N:Magnet:1", "ABCDEFGHM", CardRefusal.MagnetTrayFull)]
    [InlineData("A M:Magnet:1 / N:Magnet:1", "N", CardRefusal.None)]
    [InlineData("M:Magnet:1 A / . N:Magnet:1 / . O", "M", CardRefusal.MagnetCovered)]
    [InlineData("M:Magnet:1 N:Magnet:2", "M", CardRefusal.MagnetAlone)]
    public void Refuses_what_a_kind_forbids(string deal, string letters, CardRefusal last)
    {
        var level = Deals.Play(deal);
        var refusals = new List<CardRefusal>();
        level.Grid.View = new RefusalView(refusals);

        // Searches all cards and not just the playable ones, because covered cards must be tapped
        // too.
        foreach (var letter in letters) level.Tap(level.Grid.GetAllItems().Find(card => card.data.word == letter.ToString())!);

        // None stands for a tap that succeeds, so the list has to be empty.
        Assert.Equal(last == CardRefusal.None ? [] : [last], refusals);
    }

    /// <summary>Locks and shutters say nothing at the first tap.</summary>
    private sealed class RefusalView(List<CardRefusal> refusals) : IBoardView
    {
        public void CardRefused(BaseCard card, CardRefusal reason) => refusals.Add(reason);
    }
}
