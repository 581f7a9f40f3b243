using System.Security.Cryptography;
using System.Text;

namespace MainGame;

/// <summary>The cipher of the texts that a level server sends: hexadecimal digits of AES-128, filled up with zeros.</summary>
internal static class HotFixText
{
    /// <summary>Text that cannot be read throws a <see cref="FormatException"/> or <see cref="CryptographicException"/>.</summary>
    public static string Read(string text, string key, string iv)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        var plain = aes.DecryptCbc(Convert.FromHexString(text), Encoding.UTF8.GetBytes(iv), PaddingMode.None);
        return Encoding.UTF8.GetString(plain).TrimEnd('\0');
    }
}
