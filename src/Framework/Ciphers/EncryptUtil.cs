using System.Buffers;
using System.Security.Cryptography;
using System.Text;
using Base64Text = System.Buffers.Text.Base64;

namespace ZendaFramework;

/// <summary>
/// Digests and the text cipher of the save files. The cipher keeps curious eyes off; with its key on every machine it
/// protects nothing.
/// </summary>
public static class EncryptUtil
{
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
        Encoding.UTF8.GetString(UnAesInPlace(Encoding.UTF8.GetBytes(value), keyVal, ivVal));

    /// <summary>The same as <see cref="UnAesStr"/> for UTF-8 text, without making garbage: the result takes the place of the value.</summary>
    public static Span<byte> UnAesInPlace(Span<byte> value, string keyVal, string ivVal)
    {
        if (Base64Text.DecodeFromUtf8InPlace(value, out var length) != OperationStatus.Done) throw new FormatException("This is no Base64 text.");
        using var aes = Aes.Create();
        aes.Key = FormatByte(keyVal);
        return value[..aes.DecryptCbc(value[..length], FormatByte(ivVal), value)];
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

    public static string Base64(string value) => Convert.ToBase64String(Encoding.UTF8.GetBytes(value));

    public static string UnBase64(string value) => Encoding.UTF8.GetString(Convert.FromBase64String(value));

    private static string Hmac(HashAlgorithmName digest, string value, string keyVal) => Convert.ToHexString(
        CryptographicOperations.HmacData(digest, Encoding.UTF8.GetBytes(keyVal), Encoding.UTF8.GetBytes(value)));

    /// <summary>Sixteen bytes from a text: the start of its Base64 form in upper case.</summary>
    private static byte[] FormatByte(string strVal) => Encoding.UTF8.GetBytes(Base64(strVal)[..16].ToUpperInvariant());
}
