using Cardwise.Look;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>Every event and offer screen in two windows: the slowest frame in which it opens, and the slowest in which it moves.</summary>
public static class ScreenFigures
{
    private const int Rounds = 2;
    private const float SecondsToComeIn = 0.6f, SecondsOfSequence = 3.5f;
    private const double LongestOpening = 50, LongestFrame = 16;

    private static readonly SKSizeI[] Windows = [FrameTarget.Upright, new(1920, 1080)];

    /// <summary>Scenes of <c>tools/Look</c>, each with the states that bring another screen or motion.</summary>
    private static readonly (string Scene, string[] States)[] Table =
    [
        ("cart", ["empty"]),
        ("coinbox", ["ready"]),
        ("dailychallenge", ["ranked", "won", "rules", "offer", "invitation"]),
        ("deepdive", ["path", "rules", "wreck", "review"]),
        ("gift", ["letter"]),
        ("holidaypacks", ["pumpkins", "picnic", "seaside", "voyage", "review-pumpkins", "review-picnic", "review-voyage"]),
        ("islandrush", ["players", "rules", "level-up", "claim", "rest-lost"]),
        ("journal", ["new-photo", "rules", "box"]),
        ("missions", ["weekly"]),
        ("offers", ["week", "final", "four", "special", "starter", "travel-1", "shop"]),
        ("subscription", ["offer"]),
        ("toptask", ["ladder", "rules"]),
        ("treasure", ["moving", "release"]),
        ("wheel", ["turning"]),
    ];

    /// <summary>Those that go on by themselves after they have come in.</summary>
    private static readonly string[] Sequences = ["deepdive wreck", "islandrush players", "islandrush level-up", "islandrush claim", "treasure moving", "wheel turning"];

    /// <param name="wanted">Keeps the screens whose name holds it.</param>
    public static IEnumerable<Figure> Measure(string wanted)
    {
        foreach (var window in Windows)
        {
            using var target = new FrameTarget(window);
            foreach (var (scene, states) in Table)
                foreach (var state in states)
                {
                    var name = $"{scene} {state}";
                    if (!name.Contains(wanted, StringComparison.OrdinalIgnoreCase)) continue;
                    var play = new TimedPlay(target);
                    for (var round = 0; round < Rounds; round++) play.Play((PlayedScene)SceneList.Find(scene)!, state, Sequences.Contains(name) ? SecondsOfSequence : SecondsToComeIn);
                    yield return new($"Screens: {name} opens at {window.Width}", play.SlowestOpening, LongestOpening, FrameClock.Unit);
                    yield return new($"Screens: {name} moves at {window.Width}", play.SlowestMotion, LongestFrame, FrameClock.Unit);
                }
        }
    }
}
