/*
 * Holds stereo sound in memory as interleaved floats and offers what the renderers do to it:
 * cutting, mixing, measuring, levelling and writing. Most changes happen in place, while Part
 * returns a copy. HoldBack measures short parts with Loudness and turns loud ones down; Trim
 * measures against Peak. Values may exceed 1 until Write, which clamps them.
 */
namespace Cardwise.Art;

/// <summary>Sound in stereo; two samples, left and right, make one frame.</summary>
public sealed class Wave(int frames)
{
    public const int Rate = 44100;

    private float[] samples = new float[frames * 2];

    public int Frames => samples.Length / 2;

    public float[] Samples => samples;

    public static int FramesOf(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>Raw 32-bit floats, as the sound font's player writes them.</summary>
    public static Wave Read(string path)
    {
        var bytes = File.ReadAllBytes(path);
        var wave = new Wave(bytes.Length / 8);
        Buffer.BlockCopy(bytes, 0, wave.samples, 0, wave.samples.Length * sizeof(float));
        return wave;
    }

    public Wave Part(int start, int count)
    {
        var part = new Wave(count);
        // Frames past the end stay silent: of 1000 frames, a part of 300 from 900 on gets 100 real
        // ones. The start may be Frames at most; beyond that the copy throws.
        var length = Math.Clamp(Frames - start, 0, count) * 2;
        Array.Copy(samples, start * 2, part.samples, 0, length);
        return part;
    }

    public void Add(int frame, double left, double right)
    {
        // Frames outside the wave are dropped, so a caller may mix in a sound that runs over
        // either end.
        if (frame < 0 || frame >= Frames) return;
        samples[frame * 2] += (float)left;
        samples[frame * 2 + 1] += (float)right;
    }

    public void Scale(double factor)
    {
        for (var i = 0; i < samples.Length; i++) samples[i] *= (float)factor;
    }

    public double Peak() => samples.Max(Math.Abs);

    /// <summary>The root mean square of the loudest stretch of the given length, without the deep part that ears hardly notice.</summary>
    public double Loudness(double seconds)
    {
        // A wave shorter than the stretch is measured as a whole.
        var window = Math.Min(Frames, FramesOf(seconds));
        var powers = new double[Frames];
        double low = 0, high = 0, sum = 0, loudest = 0;
        for (var i = 0; i < Frames; i++)
        {
            double left = samples[i * 2], right = samples[i * 2 + 1];
            // Each channel has a running average that follows only what lies below roughly 140 Hz;
            // taking it away from the sample leaves the rest.
            low += .02 * (left - low);
            high += .02 * (right - high);
            powers[i] = (Square(left - low) + Square(right - high)) / 2;
            // The sum slides along: the newest power enters and the one that drops out of the
            // window leaves, so each frame costs the same however long the window is.
            sum += powers[i] - (i >= window ? powers[i - window] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return Math.Sqrt(loudest / window);

        static double Square(double value) => value * value;
    }

    /// <summary>
    /// Brings what stands far above the rest nearer to it. The turning down begins before the note does, so that it keeps its shape.
    /// </summary>
    /// <param name="decibels">How far above the whole's loudness a moment may stand.</param>
    public void HoldBack(double decibels)
    {
        const int reach = 4;
        const double strength = .8;
        var step = FramesOf(.02);
        var moments = Enumerable.Range(0, Frames / step + 1).Select(i => Part(i * step, step).Loudness(.02)).ToArray();
        // The limit is the root mean square of all moments, raised by the decibels: 5 dB is a
        // factor of about 1.78.
        var limit = Math.Sqrt(moments.Average(moment => moment * moment)) * Math.Pow(10, decibels / 20);
        // Up to the limit the factor is 1. At twice the limit it is .5 to the power of .8, about
        // .57, which leaves 1.2 of the 6 dB.
        var bearable = Around(moments, near => Math.Min(1, Math.Pow(limit / Math.Max(near.Max(), limit), strength)));
        // Averaging turns steps into slopes. The maximum before it already spread each loud moment
        // four moments both ways, so the average at that moment is never weaker than the factor it
        // needs.
        var factors = Around(bearable, near => near.Average());
        for (var i = 0; i < Frames; i++)
        {
            // A factor belongs to the middle of its moment, hence the half: with a step of 882
            // frames, frame 441 gets the first factor and frame 882 lies halfway to the second.
            var at = Math.Clamp((double)i / step - .5, 0, factors.Length - 1);
            var (before, after) = (factors[(int)at], factors[Math.Min((int)at + 1, factors.Length - 1)]);
            var factor = (float)(before + (after - before) * (at - (int)at));
            samples[i * 2] *= factor;
            samples[i * 2 + 1] *= factor;
        }

        static double[] Around(double[] values, Func<ArraySegment<double>, double> combine) =>
            [.. values.Select((_, i) => combine(new(values, Math.Max(0, i - reach), Math.Min(values.Length, i + reach + 1) - Math.Max(0, i - reach))))];
    }

    /// <summary>Cuts silence off both ends and lets the end fade out.</summary>
    public void Trim(double silence, double fade)
    {
        // Measured against the peak, so the cut doesn't depend on the volume. In a wholly silent
        // wave the limit is 0, nothing lies below it, and nothing is cut.
        var limit = Peak() * silence;
        int first = 0, last = Frames - 1;
        while (first < last && IsSilent(first)) first++;
        while (last > first && IsSilent(last)) last--;
        // This is a new array: one taken from Samples earlier no longer belongs to the wave.
        samples = samples[(first * 2)..((last + 1) * 2)];

        var fading = Math.Min(Frames, FramesOf(fade));
        for (var i = 0; i < fading; i++)
        {
            // Counts back from the end: the last frame gets 0, the middle of the fade .5, and the
            // curve is flat at both ends so that no edge is heard.
            var part = .5 - .5 * Math.Cos(Math.PI * i / fading);
            samples[^(i * 2 + 1)] *= (float)part;
            samples[^(i * 2 + 2)] *= (float)part;
        }

        bool IsSilent(int frame) => Math.Abs(samples[frame * 2]) < limit && Math.Abs(samples[frame * 2 + 1]) < limit;
    }

    /// <summary>A 16-bit WAV file.</summary>
    public void Write(string path)
    {
        using var writer = new BinaryWriter(File.Create(path));
        var size = samples.Length * 2;
        writer.Write("RIFF"u8);
        // The size of all that follows this field: the rest of the 44-byte header and the samples.
        // The names are written as bytes because the writer would put a length before a string.
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Rate);
        writer.Write(Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        // Without the clamp a value above 1 would not fit into 16 bits; 1 becomes 32767 and -1
        // becomes -32767.
        foreach (var sample in samples) writer.Write((short)Math.Round(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
