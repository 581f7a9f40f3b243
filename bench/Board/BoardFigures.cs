/*
 * Times the rules of the board without any screen: dealing, finding playable cards, tapping and
 * saving. One deal and one set of services serve every board that is built here. The order of the
 * figures matters, because the first must build the very first board to catch the cost of
 * compilation. The later figures are means over many calls.
 */
using System.Diagnostics;
using MainGame;

namespace Cardwise.Bench;

public static class BoardFigures
{
    private const int Columns = 5;
    private const int Rows = 4;
    private const int Layers = 4;

    public static IEnumerable<Figure> Measure()
    {
        var deal = CreateDeal();
        var uid = 0L;
        // The fixed seed gives the same random numbers in every run, and the counter goes on from
        // board to board.
        var services = new BoardServices(new PlainWords(), () => uid++, new Random(1));
        yield return new Figure("very first board, still compiling", MillisecondsOf(1, Deal), 20, "ms");
        yield return new Figure("a board of 80 cards", MillisecondsOf(100, Deal), 5, "ms");

        var level = new LevelBoard(deal, services);
        yield return new Figure("which cards are playable", MillisecondsOf(1000, () => level.GetPlayable()), 0.1, "ms");
        var card = level.GetPlayable()[0];
        // All taps go to the same card, and the board they leave behind is the one that is saved
        // next.
        yield return new Figure("a tap", MillisecondsOf(1000, () => level.Tap(card)), 0.1, "ms");
        yield return new Figure("a save and its return", MillisecondsOf(100, Resume), 5, "ms");

        void Deal() => _ = new LevelBoard(deal, services);

        void Resume() => _ = new LevelBoard(deal, services, saved: level.Save());
    }

    /// <summary>Four layers, each half a card aside of the one below; every tenth letter is made up.</summary>
    private static GridData CreateDeal()
    {
        var deal = new GridData();
        for (var i = 0; i < Columns * Rows * Layers; i++)
        {
            // For i = 47 the layer is 2, so x is 2 * 130 + 120 = 380 and y is 1 * 175 + 160 = 335.
            var layer = i / (Columns * Rows);
            var x = i % Columns * 130 + layer * 60;
            var y = i / Columns % Rows * 175 + layer * 80;
            var rule = i % 10 == 0 ? LetterRule.Balance : LetterRule.Fixed;
            deal.data.Add(new CardData(layer + 1, x, y, "E", CardType.Normal, "", i, rule) { UID = i });
        }
        return deal;
    }

    /// <summary>
    /// The mean for one call; times must be above zero, as it divides the total.
    /// </summary>
    private static double MillisecondsOf(int times, Action action)
    {
        var time = Stopwatch.StartNew();
        for (var i = 0; i < times; i++) action();
        return time.Elapsed.TotalMilliseconds / times;
    }
}
