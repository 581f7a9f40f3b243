using System.Security.Cryptography;
using System.Text;

namespace TesselUtility.Utility;

/// <summary>Hides a text from a glance. It protects nothing: the key ships with the program, and equal texts look alike.</summary>
public static class CryptoUtility
{
    public static string cryptoKey => Settings.Section<WordGridSettings>("wordGrid").cryptoKey;

    /// <summary>Base64; null for no text.</summary>
    /// <param name="key">16, 24 or 32 bytes.</param>
    public static string? EncryptString(string? data, string key)
    {
        if (string.IsNullOrEmpty(data)) return null;
        using var cipher = CreateCipher(key);
        return Convert.ToBase64String(cipher.EncryptEcb(Encoding.UTF8.GetBytes(data), PaddingMode.PKCS7));
    }

    /// <summary>Null for no text, and for one that was not made with this key.</summary>
    public static string? DecryptString(string? data, string key)
    {
        if (string.IsNullOrEmpty(data)) return null;
        try
        {
            using var cipher = CreateCipher(key);
            return Encoding.UTF8.GetString(cipher.DecryptEcb(Convert.FromBase64String(data), PaddingMode.PKCS7));
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or ArgumentException)
        {
            HostLog.Error($"DecryptString error:{exception.Message}");
            return null;
        }
    }

    private static Aes CreateCipher(string key)
    {
        var cipher = Aes.Create();
        cipher.Key = Encoding.UTF8.GetBytes(key);
        return cipher;
    }

    private sealed class WordGridSettings
    {
        public string cryptoKey { get; set; } = "";
    }
}
