using System.Security.Cryptography;

namespace Cardwise.Server;

/// <summary>
/// Tells one copy of a save from another. An upload may name the copy that it replaces, and is refused when another machine has put
/// a different one there meanwhile.
/// </summary>
public static class CopyMark
{
    /// <summary>The header that names it.</summary>
    public const string Header = "X-Replaces-Copy";

    /// <summary>Stands for no copy.</summary>
    public const string None = "none";

    public static string Of(byte[] copy) => Convert.ToHexStringLower(SHA256.HashData(copy));
}
