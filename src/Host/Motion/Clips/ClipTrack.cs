namespace Cardwise.Host;

/// <summary>One property of one node over the time of a clip. Before the first key and after the last one its value stands.</summary>
/// <param name="Path">From the playing node down to the changed one; empty for the node itself.</param>
/// <param name="Keys">In the order of their times.</param>
public sealed record ClipTrack(string Path, ClipProperty Property, IReadOnlyList<ClipKey> Keys)
{
    public float At(float time)
    {
        var next = 0;
        while (next < Keys.Count && Keys[next].Time <= time) next++;
        if (next == 0) return Keys[0].Value;
        if (next == Keys.Count) return Keys[^1].Value;
        var (from, to) = (Keys[next - 1], Keys[next]);
        return float.Lerp(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
    }
}
