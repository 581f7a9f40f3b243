/*
 * Runs tweens and calls along one time line, whose length is one cycle of the sequence. The adding
 * methods keep entries sorted by start and nest each tween, so the tween list no longer advances
 * it. Stepping in the base class leads to Show, which turns cycle time into a playhead position;
 * MovePlayhead then moves the tweens and runs the calls it reaches. IsPassed remembers, per entry,
 * whether the last move had reached its start.
 */
namespace Cardwise.Host;

/// <summary>
/// Tweens and calls on one time line. What is added runs under the sequence's control; make its settings before adding it.
/// Calls run on the way forward only, not in the backward cycles of a yoyo.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<Entry> entries = [];
    private float length;
    private float lastStart;
    private float playhead;
    private int shownCycle;

    public Sequence()
    {
        SetEase(Ease.Linear);
    }

    internal override float CycleSeconds => length;

    /// <summary>After everything added so far.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Together with what was added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(float at, Tween tween)
    {
        if (tween == this || tween.IsNested) throw new InvalidOperationException("The tween is part of a sequence already.");
        tween.Nest();
        Place(new(at, tween, null));
        // TotalSeconds is read here only, so a delay or loops set on the tween later would not
        // lengthen the sequence.
        length = Math.Max(length, at + tween.TotalSeconds);
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        // A Join after the interval starts with it: 2 seconds of tween and an interval of 1 give
        // Join at 2, Append at 3.
        lastStart = length;
        length += Math.Max(0, seconds);
        return this;
    }

    public Sequence AppendCall(Action call) => InsertCall(length, call);

    public Sequence InsertCall(float at, Action call)
    {
        Place(new(at, null, call));
        length = Math.Max(length, at);
        return this;
    }

    private protected override void Begin() { }

    private protected override void Show(int ofCycle, float seconds, bool quiet)
    {
        var isReversed = LoopKind == LoopKind.Yoyo && ofCycle % 2 == 1;
        if (ofCycle != shownCycle) BeginCycle(isLater: ofCycle > shownCycle);
        shownCycle = ofCycle;
        var time = length == 0 ? 1 : Math.Clamp(ShareAt(seconds / length), 0, 1);
        // In a backward yoyo cycle of length 4, 1 second under linear ease gives 0.75 * 4, so the
        // playhead stands at 3.
        MovePlayhead((isReversed ? 1 - time : time) * length, quiet);
        if (IsEndless && entries.Count > 0 && entries.TrueForAll(static entry => entry.Tween is { IsActive: false })) End();
    }

    private protected override void OnEnded()
    {
        foreach (var entry in entries) entry.Tween?.End();
    }

    /// <summary>Entries stay sorted by their start, those of one moment in the order they were added.</summary>
    private void Place(Entry entry)
    {
        lastStart = entry.At;
        var index = entries.Count;
        while (index > 0 && entries[index - 1].At > entry.At) index--;
        entries.Insert(index, entry);
    }

    private void BeginCycle(bool isLater)
    {
        // Quietly returns the tweens to the edge where the new cycle starts; a yoyo is there
        // already.
        if (LoopKind != LoopKind.Yoyo) MovePlayhead(isLater ? 0 : length, quiet: true);
        if (playhead > 0) return;
        // At 0 the flags are cleared, or calls placed at 0 would run in the first cycle only.
        foreach (var entry in entries) entry.IsPassed = false;
    }

    private void MovePlayhead(float to, bool quiet)
    {
        var isForward = to >= playhead;
        playhead = to;
        for (int i = 0, count = entries.Count; i < count && IsActive; i++)
        {
            // Backwards the last entry goes first, so where two tweens change one value the
            // earlier has the final word. A call may end the sequence, which stops the loop.
            var entry = entries[isForward ? i : count - 1 - i];
            var isPassed = to >= entry.At;
            if (entry.Tween != null) MoveTween(entry, isPassed, isForward, quiet);
            else if (isPassed && !entry.IsPassed && !quiet) Call(entry.Call);
            entry.IsPassed = isPassed;
        }
    }

    private void MoveTween(Entry entry, bool isPassed, bool isForward, bool quiet)
    {
        // Backwards the old flag decides: a tween whose start was just crossed still gets one
        // move, clamped to 0, and lands on its starting value.
        if (isForward ? isPassed : entry.IsPassed)
            entry.Tween!.GoTo(Math.Clamp(playhead - entry.At, 0, entry.Tween.TotalSeconds), quiet);
    }

    private sealed class Entry(float at, Tween? tween, Action? call)
    {
        public float At { get; } = Math.Max(0, at);

        public Tween? Tween { get; } = tween;

        public Action? Call { get; } = call;

        public bool IsPassed { get; set; }
    }
}
