using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>How the server enciphers the texts that it hands out. Key and IV are texts of 16 characters.</summary>
public static class ServerCipher
{
    private const int Block = 16;

    /// <summary>In hexadecimal digits.</summary>
    public static string Encipher(string text, string key, string iv)
    {
        using var aes = CreateAes(key);
        return Convert.ToHexString(aes.EncryptCbc(Encoding.UTF8.GetBytes(Pad(text)), Encoding.UTF8.GetBytes(iv), PaddingMode.Zeros));
    }

    public static byte[] Decipher(byte[] bytes, string key, string iv)
    {
        using var aes = CreateAes(key);
        return aes.DecryptCbc(bytes, Encoding.UTF8.GetBytes(iv), PaddingMode.None);
    }

    /// <summary>Fills the last block with blanks. A text that fills it already gets one more.</summary>
    public static string Pad(string text) => text.PadRight((text.Length / Block + 1) * Block);

    private static Aes CreateAes(string key)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes;
    }
}
