using System.IO.Compression;
using System.Text;

namespace ZendaFramework;

/// <summary>Packs texts as Base64 of their gzip form. A text that is not packed passes through unpacking unchanged.</summary>
public static class ZipHelper
{
    /// <summary>Far above any level layout; a text that unpacks to more is refused instead of filling the memory.</summary>
    public const int MaxUnpackedBytes = 16 * 1024 * 1024;

    public static bool IsGzipped(string? str)
    {
        Span<byte> start = stackalloc byte[3];
        return str is { Length: >= 4 } && Convert.TryFromBase64Chars(str.AsSpan(0, 4), start, out var count)
            && count == 3 && start is [0x1F, 0x8B, 0x08];
    }

    public static string ZipStr(string str)
    {
        if (IsGzipped(str)) return str;
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal)) gzip.Write(Encoding.UTF8.GetBytes(str));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>A damaged packed text throws.</summary>
    public static string DeZipStr(string str)
    {
        if (!IsGzipped(str)) return str;
        var time = new TimeDebugger();
        time.StartRecord();
        using var gzip = new GZipStream(new MemoryStream(Convert.FromBase64String(str)), CompressionMode.Decompress);
        using var unpacked = new MemoryStream();
        var chunk = new byte[81920];
        for (int count; (count = gzip.Read(chunk)) > 0;)
        {
            unpacked.Write(chunk, 0, count);
            if (unpacked.Length > MaxUnpackedBytes) throw new InvalidDataException("The packed text is too large.");
        }
        time.ShowCostTime("dezip");
        unpacked.Position = 0;
        return new StreamReader(unpacked, Encoding.UTF8).ReadToEnd();
    }

    public static void ZipFile(string path) => IOHelper.WriteFile(path, ZipStr(IOHelper.ReadFile(path) ?? ""));

    public static void DeZipFile(string path) => IOHelper.WriteFile(path, DeZipStr(IOHelper.ReadFile(path) ?? ""));
}
