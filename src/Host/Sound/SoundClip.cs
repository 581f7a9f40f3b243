using NVorbis;

namespace Cardwise.Host;

/// <summary>A sound file that ships with the game. Its samples are decoded when they are first needed, and kept.</summary>
internal sealed class SoundClip
{
    private readonly Lazy<float[]> samples;

    private SoundClip(string path, VorbisReader reader)
    {
        Path = path;
        Channels = reader.Channels;
        Rate = reader.SampleRate;
        Seconds = (float)reader.TotalTime.TotalSeconds;
        samples = new(() => Decode(path));
    }

    public string Path { get; }

    public int Channels { get; }

    /// <summary>Samples a second of each channel.</summary>
    public int Rate { get; }

    public float Seconds { get; }

    public float[] Samples => samples.Value;

    /// <summary>Null, and a line in the log, for a file that cannot be read.</summary>
    public static SoundClip? Open(string path)
    {
        try
        {
            using var reader = new VorbisReader(path);
            return new(path, reader);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or ArgumentException)
        {
            HostLog.Error($"{path} is no sound that can be played: {exception.Message}");
            return null;
        }
    }

    private static float[] Decode(string path)
    {
        using var reader = new VorbisReader(path);
        var all = new float[reader.TotalSamples * reader.Channels];
        var filled = 0;
        while (filled < all.Length && reader.ReadSamples(all, filled, all.Length - filled) is > 0 and var count) filled += count;
        return all;
    }
}
