using System.Security.Cryptography;
using System.Text;

namespace MainGame;

/// <remarks>The enciphered texts that the server hands out. Key and IV are texts of 16 characters.</remarks>
public static partial class MirthNetHelper
{
    private const int Block = 16;

    /// <summary>Null for an empty text. One that is no such text throws.</summary>
    public static string? DecryptServerString(string? data, string key, string iv)
    {
        if (string.IsNullOrEmpty(data)) return null;
        using var aes = CreateAes(key);
        var text = aes.DecryptCbc(HexStrToBytes(data), Encoding.UTF8.GetBytes(iv), PaddingMode.None);
        return Encoding.UTF8.GetString(TrimNullByte(text));
    }

    /// <summary>The reverse, with blanks at the end that fill the last block.</summary>
    public static string? EncryptSeverString(string? data, string key, string iv)
    {
        if (string.IsNullOrEmpty(data)) return null;
        using var aes = CreateAes(key);
        return BytesToHexStr(aes.EncryptCbc(Encoding.UTF8.GetBytes(AddTo16(data)), Encoding.UTF8.GetBytes(iv), PaddingMode.Zeros));
    }

    public static byte[] HexStrToBytes(string text) => Convert.FromHexString(text.Replace(" ", ""));

    public static string BytesToHexStr(byte[] bytes) => Convert.ToHexString(bytes);

    public static byte[] TrimNullByte(byte[] bytes) => bytes.AsSpan().TrimEnd((byte)0).ToArray();

    /// <summary>A text that fills its last block gets one more.</summary>
    public static string AddTo16(string text) => text.PadRight((text.Length / Block + 1) * Block);

    private static Aes CreateAes(string key)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes;
    }
}
