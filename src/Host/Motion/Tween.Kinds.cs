/*
 * Factories for tweens of one value. Each wraps its end points in functions and pairs them with a
 * matching interpolation in a ValueTween, which joins the engine's tween list on construction and
 * so needs no start call.
 */
using System.Numerics;

namespace Cardwise.Host;

public abstract partial class Tween
{
    public static Tween Float(float from, float to, float seconds, Action<float> set) => Float(() => from, to, seconds, set);

    /// <summary>
    /// The function is asked at the first step, after any delay, so the tween starts from whatever
    /// the value is by then.
    /// </summary>
    public static Tween Float(Func<float> from, float to, float seconds, Action<float> set) =>
        new ValueTween<float>(from, () => to, seconds, set, float.Lerp);

    /// <summary>Passes the nearest whole number at every step.</summary>
    public static Tween Int(int from, int to, float seconds, Action<int> set) =>
        new ValueTween<int>(() => from, () => to, seconds, set, static (a, b, share) => (int)Math.Round(a + ((double)b - a) * share));

    public static Tween Vector(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) => Vector(() => from, to, seconds, set);

    public static Tween Vector(Func<Vector2> from, Vector2 to, float seconds, Action<Vector2> set) =>
        new ValueTween<Vector2>(from, () => to, seconds, set, Vector2.Lerp);

    public static Tween Color(Color from, Color to, float seconds, Action<Color> set) => Color(() => from, to, seconds, set);

    /// <summary>
    /// Inside this class the bare name Color means the factory method, hence the qualified type.
    /// </summary>
    public static Tween Color(Func<Color> from, Color to, float seconds, Action<Color> set) =>
        new ValueTween<Color>(from, () => to, seconds, set, Host.Color.Lerp);

    /// <summary>Changes nothing and calls at its end.</summary>
    public static Tween Delay(float seconds, Action? call = null)
    {
        // The empty setter leaves only the passing of time; killing the tween without completing
        // it skips the call.
        var tween = Float(0, 1, seconds, static _ => { });
        return call == null ? tween : tween.OnComplete(call);
    }
}
