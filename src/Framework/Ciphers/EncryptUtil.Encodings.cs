using System.Globalization;
using System.Text;

namespace ZendaFramework;

/// <remarks>Texts and bytes in other letters. Nothing here hides anything.</remarks>
public static partial class EncryptUtil
{
    public static string Base64(string value) => Convert.ToBase64String(Encoding.UTF8.GetBytes(value));

    public static string UnBase64(string value) => Encoding.UTF8.GetString(Convert.FromBase64String(value));

    /// <summary>The same in the machine's own encoding of texts, which is UTF-8 as well.</summary>
    public static string Base64Encrypt(string value) => Base64(value);

    public static string Base64Decrypt(string ciphervalue) => UnBase64(ciphervalue);

    /// <summary>Two upper-case digits a byte.</summary>
    public static string ToHexString(byte[] bytes) => Convert.ToHexString(bytes);

    /// <summary>Each byte in a format of its own, such as "{0:x2}-".</summary>
    public static string Bytes2Str(byte[] bytes, string formatStr) =>
        string.Concat(bytes.Select(value => string.Format(CultureInfo.InvariantCulture, formatStr, value)));

    /// <summary>The bytes of hexadecimal digits, with or without spaces. An odd digit at the end is an error.</summary>
    public static byte[] StrToHexByte(string hexString) => Convert.FromHexString(WithoutSpaces(hexString));

    /// <summary>The same, but an odd digit at the end is passed over.</summary>
    public static byte[] Str2Bytes(string source)
    {
        var digits = WithoutSpaces(source);
        return Convert.FromHexString(digits.AsSpan(0, digits.Length / 2 * 2));
    }

    private static string WithoutSpaces(string text) => text.Replace(" ", "", StringComparison.Ordinal);
}
