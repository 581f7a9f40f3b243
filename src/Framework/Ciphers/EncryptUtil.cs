using System.Buffers;
using System.Security.Cryptography;
using System.Text;
using Base64Text = System.Buffers.Text.Base64;

namespace ZendaFramework;

/// <summary>
/// Digests and the text cipher of the save files. The cipher keeps curious eyes off; with its key on every machine it
/// protects nothing.
/// </summary>
public static partial class EncryptUtil
{
    /// <summary>Whole groups of Base64.</summary>
    private const int PieceBytes = 4 * 8192;

    /// <summary>MD5 in upper-case hexadecimal digits.</summary>
    public static string Md532(string value) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(value)));

    public static string Md532(string value, string? salt) => Md532(salt == null ? value : $"{value}『{salt}』");

    public static string Sha1(string value) => Convert.ToHexString(SHA1.HashData(Encoding.UTF8.GetBytes(value)));

    public static string Sha256(string value) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(value)));

    public static string Sha512(string value) => Convert.ToHexString(SHA512.HashData(Encoding.UTF8.GetBytes(value)));

    public static string HmacMd5(string value, string keyVal) => Hmac(HashAlgorithmName.MD5, value, keyVal);

    public static string HmacSha1(string value, string keyVal) => Hmac(HashAlgorithmName.SHA1, value, keyVal);

    public static string HmacSha256(string value, string keyVal) => Hmac(HashAlgorithmName.SHA256, value, keyVal);

    public static string HmacSha384(string value, string keyVal) => Hmac(HashAlgorithmName.SHA384, value, keyVal);

    public static string HmacSha512(string value, string keyVal) => Hmac(HashAlgorithmName.SHA512, value, keyVal);

    /// <summary>The text in AES-128, as Base64. Key and IV are texts of at least 10 bytes.</summary>
    public static string AesStr(string value, string keyVal, string ivVal)
    {
        using var aes = Aes.Create();
        aes.Key = FormatByte(keyVal);
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(value), FormatByte(ivVal)));
    }

    /// <summary>The reverse of <see cref="AesStr"/>. Damaged text or a wrong key throws.</summary>
    public static string UnAesStr(string value, string keyVal, string ivVal) =>
        Encoding.UTF8.GetString(UnAesBytes(new MemoryStream(Encoding.UTF8.GetBytes(value)), keyVal, ivVal));

    /// <summary>The same as <see cref="UnAesStr"/> for UTF-8 text of any size: it takes hardly more memory than its result.</summary>
    public static Span<byte> UnAesBytes(Stream value, string keyVal, string ivVal)
    {
        var bytes = GC.AllocateUninitializedArray<byte>(Base64Text.GetMaxDecodedFromUtf8Length(checked((int)value.Length)));
        var piece = new byte[Math.Min(value.Length, PieceBytes)];
        var length = 0;
        while (value.ReadAtLeast(piece, piece.Length, throwOnEndOfStream: false) is > 0 and var read)
        {
            if (Base64Text.DecodeFromUtf8InPlace(piece.AsSpan(0, read), out var decoded) != OperationStatus.Done)
                throw new FormatException("This is no Base64 text.");
            piece.AsSpan(0, decoded).CopyTo(bytes.AsSpan(length));
            length += decoded;
        }
        using var aes = Aes.Create();
        aes.Key = FormatByte(keyVal);
        return bytes.AsSpan(0, aes.DecryptCbc(bytes.AsSpan(0, length), FormatByte(ivVal), bytes));
    }

    /// <summary>The same as <see cref="AesStr"/> for UTF-8 text, without making garbage.</summary>
    public static void AesBytes(ReadOnlySpan<byte> value, IBufferWriter<byte> text, string keyVal, string ivVal)
    {
        using var aes = Aes.Create();
        aes.Key = FormatByte(keyVal);
        var span = text.GetSpan(Base64Text.GetMaxEncodedToUtf8Length(aes.GetCiphertextLengthCbc(value.Length)));
        var closed = aes.EncryptCbc(value, FormatByte(ivVal), span);
        Base64Text.EncodeToUtf8InPlace(span, closed, out var length);
        text.Advance(length);
    }

    private static string Hmac(HashAlgorithmName digest, string value, string keyVal) => Convert.ToHexString(
        CryptographicOperations.HmacData(digest, Encoding.UTF8.GetBytes(keyVal), Encoding.UTF8.GetBytes(value)));

    /// <summary>Sixteen bytes from a text: the start of its Base64 form in upper case.</summary>
    private static byte[] FormatByte(string strVal) => Encoding.UTF8.GetBytes(Base64(strVal)[..16].ToUpperInvariant());
}
