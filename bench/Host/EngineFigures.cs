/*
 * Builds a board with a bar and some endless animations, then measures it twice on the same host.
 * The idle figure comes first, while no card moves, and counts allocated bytes per frame. After
 * that PlaySecond is called for each second of play, and the time for all of them is taken
 * together. No renderer is involved, so only tweens, layout, input and the other work of a frame
 * count.
 */
using System.Diagnostics;
using System.Numerics;
using Cardwise.Host;

namespace Cardwise.Bench;

/// <summary>What the engine costs without drawing: a full board whose cards move now and then, and a screen where nothing happens.</summary>
internal static class EngineFigures
{
    private const int Cards = 60;
    private const int SecondsPlayed = 60;

    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        var cards = Enumerable.Range(0, Cards).Select(index => AddCard(host.Root, index)).ToArray();
        AddBar(host.Root);
        AddLiveParts(host.Root);
        // Frames before the count let set-up and first-time work pass.
        host.Run(1);
        yield return new("Engine: idle frame", AllocatedBy(host), 0, "bytes");

        var watch = Stopwatch.StartNew();
        for (var second = 0; second < SecondsPlayed; second++) PlaySecond(host, cards, second);
        yield return new($"Engine: {SecondsPlayed} s of play, {Cards} cards", watch.Elapsed.TotalMilliseconds, 1000, "ms");
    }

    private static long AllocatedBy(HeadlessHost host)
    {
        const int frames = 100;
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(frames);
        // Whole-number division: less than 100 bytes over all 100 frames comes out as 0.
        return (GC.GetAllocatedBytesForCurrentThread() - before) / frames;
    }

    /// <summary>Two cards fly off and back with a turn, one tap hits the board.</summary>
    private static void PlaySecond(HeadlessHost host, Node[] cards, int second)
    {
        for (var i = 0; i < 2; i++)
        {
            // Each second takes the next two cards: second 31 gives 62 and 63, which wrap round to
            // 2 and 3. A card's turn comes again after 30 seconds.
            var card = cards[(second * 2 + i) % cards.Length];
            // Read before the flight starts, as the way back ends here. The flight takes 0.3 + 0.1
            // + 0.25 = 0.65 seconds, so the card is home before the second is over and its place
            // does not drift.
            var home = card.LocalPosition;
            card.MoveToFront();
            new Sequence()
                .Append(card.MoveLocalTo(new(0, -800), 0.3f))
                .Join(card.ScaleXTo(0, 0.1f))
                .Append(card.ScaleXTo(1, 0.1f))
                .Append(card.MoveLocalTo(home, 0.25f));
        }
        // Tapped before the frames run, so the tap is dealt with while the two cards are flying.
        host.Tap(cards[second % cards.Length]);
        host.Run(1);
    }

    private static Node AddCard(Node parent, int index)
    {
        // Eight to a row: card 59 has column 3 and row 7, so it lies at -64, 350.
        var card = new Node("card", parent) { Size = new(126, 170), LocalPosition = new(index % 8 * 128 - 448, index / 8 * 100 - 350) };
        card.Add<Shape>();
        card.Add<Button>();
        AddText(card, "letter", "A", new(0, 20));
        AddText(card, "score", "4", new(40, -50));
        // Switched off, so the engine also has inactive nodes to pass over.
        new Node("glow", card) { Active = false }.Add<Image>();
        return card;
    }

    /// <summary>A row that is arranged by a group, as most screens have a few.</summary>
    private static void AddBar(Node parent)
    {
        var bar = new Node("bar", parent) { Size = new(1016, 96) };
        bar.Add(new HorizontalGroup { Spacing = 12, SizesWidth = true });
        for (var i = 0; i < 6; i++) AddText(bar, "entry", $"entry {i}", Vector2.Zero);
    }

    /// <summary>What goes on even when the player does nothing: a breathing button, an animation, a list at rest.</summary>
    private static void AddLiveParts(Node parent)
    {
        var start = new Node("start", parent);
        // A loop count of -1 goes on without end, so even the idle frames have tweens to move.
        start.ScaleTo(1.03f, 1.6f).SetEase(Ease.InOutQuad).SetLoops(-1, LoopKind.Yoyo);
        new Sequence().Append(start.RotateTo(4, 0.2f)).Append(start.RotateTo(0, 0.2f)).AppendInterval(0.5f).SetLoops(-1);
        // The last key has the angle of the first, so the loop starts again without a jump.
        var swing = new ClipTrack("", ClipProperty.Rotation, [new(0, -5, Ease.Linear), new(0.5f, 5, Ease.InOutSine), new(1, -5, Ease.InOutSine)]);
        new Node("lamp", parent).Add(new Animator { States = [new("Idle", 1) { Loops = true, Tracks = [swing] }], StartState = "Idle" });
        var list = new Node("list", parent);
        list.Add(new ScrollView { Content = new Node("content", list) { Size = new(100, 900) } });
    }

    /// <summary>
    /// The text takes no taps, so that a tap on a card reaches the button beneath.
    /// </summary>
    private static void AddText(Node parent, string name, string value, Vector2 at) =>
        new Node(name, parent) { LocalPosition = at }.Add(new Text { Value = value, TakesTaps = false });
}
