using NVorbis;

namespace Cardwise.Host;

/// <summary>A sound file that ships with the game. Its samples are decoded when they are first needed, and kept.</summary>
public sealed class SoundClip
{
    private readonly BundleFile file;
    private readonly Lazy<float[]> samples;

    private SoundClip(BundleFile file, SoundHeader header)
    {
        this.file = file;
        (Channels, Rate, Seconds) = header;
        samples = new(Decode);
    }

    public string Name => Path.GetFileNameWithoutExtension(file.Name);

    internal int Channels { get; }

    /// <summary>Samples a second of each channel.</summary>
    internal int Rate { get; }

    public float Seconds { get; }

    /// <summary>Decoding a long sound takes longer than a frame should.</summary>
    internal bool IsDecoded => samples.IsValueCreated;

    internal float[] Samples => samples.Value;

    /// <summary>Null, and a line in the log, for a file that cannot be read.</summary>
    public static SoundClip? Open(BundleFile file)
    {
        try
        {
            return new(file, SoundHeader.Read(file.Read()));
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or ArgumentException)
        {
            HostLog.Error($"{file.Name} is no sound that can be played: {exception.Message}");
            return null;
        }
    }

    /// <summary>Reads the sound from its beginning, a part at a time.</summary>
    internal VorbisReader Read() => new(new MemoryStream(file.Read()));

    private float[] Decode()
    {
        using var reader = Read();
        var all = new float[reader.TotalSamples * reader.Channels];
        var filled = 0;
        while (filled < all.Length && reader.ReadSamples(all, filled, all.Length - filled) is > 0 and var count) filled += count;
        return all;
    }
}
