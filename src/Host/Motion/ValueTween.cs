/*
 * Turns cycle time into an eased share and passes the interpolated value to the setter; the base
 * class calls Begin once before the first Show.
 */
namespace Cardwise.Host;

/// <summary>Moves one value. <paramref name="from"/> is asked once, at the first step.</summary>
internal sealed class ValueTween<T>(Func<T> from, Func<T> to, float seconds, Action<T> set, Func<T, T, float, T> between) : Tween
{
    private T start = default!;
    private T end = default!;

    internal override float CycleSeconds { get; } = Math.Max(0, seconds);

    private protected override void Begin()
    {
        start = from();
        end = to();
    }

    private protected override void Show(int ofCycle, float seconds, bool quiet)
    {
        // Without a length there is nothing to divide by, so the cycle counts as finished.
        var time = CycleSeconds == 0 ? 1 : seconds / CycleSeconds;
        if (LoopKind == LoopKind.Yoyo && ofCycle % 2 == 1) time = 1 - time;
        var share = ShareAt(time);
        // Each cycle continues from the last: 0 to 10, halfway through cycle 2 with linear ease,
        // has share 2.5 and gives 25.
        if (LoopKind == LoopKind.Incremental) share += ofCycle;
        set(between(start, end, share));
    }
}
