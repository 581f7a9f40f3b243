/*
 * Turns a deal into text and back. Read accepts both forms and finds out by the first characters
 * which one it has, so callers need not say; Write gives the plain form, and WritePacked
 * compresses that same JSON.
 */
using System.IO.Compression;
using System.Text;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>The text of a layout file: the deal as JSON, plain or packed (gzip written as Base64).</summary>
public static class LayoutText
{
    private static readonly byte[] GzipStart = [0x1F, 0x8B, 0x08];

    public static GridData Read(string text) =>
        JsonConvert.DeserializeObject<GridData>(IsPacked(text) ? Unpack(text) : text)
        ?? throw new InvalidDataException("The layout is empty");

    public static string Write(GridData deal) => JsonConvert.SerializeObject(deal);

    public static string WritePacked(GridData deal)
    {
        using var packed = new MemoryStream();
        // The gzip stream must be closed before the bytes are taken, as closing writes its last
        // block.
        using (var gzip = new GZipStream(packed, CompressionLevel.SmallestSize)) gzip.Write(Encoding.UTF8.GetBytes(Write(deal)));
        return Convert.ToBase64String(packed.ToArray());
    }

    private static bool IsPacked(string text)
    {
        Span<byte> start = stackalloc byte[3];
        // Four Base64 characters hold exactly three bytes, enough to compare. JSON's opening brace
        // is no Base64 character, so a plain deal fails to decode.
        return text.Length >= 4 && Convert.TryFromBase64Chars(text.AsSpan(0, 4), start, out _) && start.SequenceEqual(GzipStart);
    }

    private static string Unpack(string text)
    {
        using var gzip = new GZipStream(new MemoryStream(Convert.FromBase64String(text)), CompressionMode.Decompress);
        using var reader = new StreamReader(gzip, Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
