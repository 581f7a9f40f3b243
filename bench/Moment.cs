using Cardwise.Host;

namespace Cardwise.Bench;

/// <summary>Some seconds of a screen that are played several times: the best time of each of its frames.</summary>
internal sealed class Moment(float seconds)
{
    private readonly double[] frames = [.. Enumerable.Repeat(double.MaxValue, (int)(seconds / HeadlessHost.FrameSeconds))];

    public double Slowest => frames.Max();

    public void Play(Func<double> frameTime)
    {
        for (var i = 0; i < frames.Length; i++) frames[i] = Math.Min(frames[i], frameTime());
    }
}
