using System.Numerics;

namespace Cardwise.Host;

/// <summary>Short disturbances that end where the node was: a punch swings around it, a shake jumps about.</summary>
public static class NodeShocks
{
    /// <summary>Throws the scale off by an amount and lets it swing back. Elasticity 0 never swings past the rest.</summary>
    public static Tween PunchScale(this Node node, Vector2 by, float seconds, int vibrations = 10, float elasticity = 1) =>
        Disturb(node, seconds, () => node.Scale, value => node.Scale = value, Punch(by, vibrations * seconds, elasticity));

    public static Tween PunchPosition(this Node node, Vector2 by, float seconds, int vibrations = 10, float elasticity = 1) =>
        Disturb(node, seconds, () => node.LocalPosition, value => node.LocalPosition = value, Punch(by, vibrations * seconds, elasticity));

    /// <summary>Shakes with so many jumps a second, fading out unless told not to.</summary>
    public static Tween ShakePosition(this Node node, Vector2 strength, float seconds, int vibrations = 10, bool fadesOut = true) =>
        Disturb(node, seconds, () => node.LocalPosition, value => node.LocalPosition = value, Shake(strength, vibrations * seconds, fadesOut));

    private static Tween Disturb(Node node, float seconds, Func<Vector2> get, Action<Vector2> set, Func<float, Vector2> offsetAt)
    {
        var rest = Vector2.Zero;
        return Tween.Float(() =>
        {
            rest = get();
            return 0;
        }, 1, seconds, time => set(time >= 1 ? rest : rest + offsetAt(time))).SetEase(Ease.Linear).SetTarget(node);
    }

    private static Func<float, Vector2> Punch(Vector2 by, float swings, float elasticity)
    {
        var halfTurns = MathF.Max(1, MathF.Round(swings));
        return time =>
        {
            var swing = MathF.Sin(time * halfTurns * MathF.PI) * (1 - time);
            return by * (swing < 0 ? swing * elasticity : swing);
        };
    }

    private static Func<float, Vector2> Shake(Vector2 strength, float jumps, bool fadesOut)
    {
        var count = Math.Max(2, (int)MathF.Round(jumps));
        var random = Engine.Current.Random;
        var stops = new Vector2[count + 1];
        for (var i = 1; i < count; i++)
        {
            // Opposite sides in turn, so that it never drifts; the strength varies by a third.
            var side = i % 2 == 0 ? -1 : 1;
            stops[i] = strength * side * new Vector2(1 - random.NextSingle() / 3, 1 - random.NextSingle() / 3);
        }
        return time =>
        {
            var (stop, share) = ((int)(time * count), time * count % 1);
            return Vector2.Lerp(stops[stop], stops[Math.Min(stop + 1, count)], share) * (fadesOut ? 1 - time : 1);
        };
    }
}
