using System.Text;
using Cardwise.Server;

namespace MainGame;

/// <remarks>The enciphered texts that the server hands out. Key and IV are texts of 16 characters.</remarks>
public static partial class MirthNetHelper
{
    /// <summary>Null for an empty text. One that is no such text throws.</summary>
    public static string? DecryptServerString(string? data, string key, string iv) =>
        string.IsNullOrEmpty(data) ? null : Encoding.UTF8.GetString(TrimNullByte(ServerCipher.Decipher(HexStrToBytes(data), key, iv)));

    /// <summary>The reverse, with blanks at the end that fill the last block.</summary>
    public static string? EncryptSeverString(string? data, string key, string iv) =>
        string.IsNullOrEmpty(data) ? null : ServerCipher.Encipher(data, key, iv);

    public static byte[] HexStrToBytes(string text) => Convert.FromHexString(text.Replace(" ", ""));

    public static string BytesToHexStr(byte[] bytes) => Convert.ToHexString(bytes);

    public static byte[] TrimNullByte(byte[] bytes) => bytes.AsSpan().TrimEnd((byte)0).ToArray();

    public static string AddTo16(string text) => ServerCipher.Pad(text);
}
