using System.Buffers.Binary;

namespace Cardwise.Host;

/// <summary>
/// What an Ogg Vorbis file says about itself at its beginning and its end. The decoder would prepare all it needs for
/// playing before it tells as much, which takes longer than a frame.
/// </summary>
internal readonly record struct SoundHeader(int Channels, int Rate, float Seconds)
{
    private const int PageHead = 27;
    private const int PositionInPage = 6;

    public static SoundHeader Read(ReadOnlySpan<byte> file)
    {
        var last = file.LastIndexOf("OggS"u8);
        if (!file.StartsWith("OggS"u8) || file.Length < last + PageHead) throw new InvalidDataException("no Ogg file");
        // The head of a page ends with the sizes of its parts, their number before them.
        var start = PageHead + file[PageHead - 1];
        if (file.Length < start + 16 || !file[start..].StartsWith("\u0001vorbis"u8)) throw new InvalidDataException("no Vorbis sound");
        var channels = file[start + 11];
        var rate = BinaryPrimitives.ReadInt32LittleEndian(file[(start + 12)..]);
        var samples = BinaryPrimitives.ReadInt64LittleEndian(file[(last + PositionInPage)..]);
        if (channels == 0 || rate <= 0 || samples < 0) throw new InvalidDataException("a Vorbis sound without samples");
        return new(channels, rate, (float)samples / rate);
    }
}
