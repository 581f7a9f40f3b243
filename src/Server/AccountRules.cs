namespace Cardwise.Server;

/// <summary>What the server asks of an account's name and password, for the game to check before it sends them.</summary>
public static class AccountRules
{
    private const int LongestName = 13;
    private const int ShortestPassword = 8;
    private const int LongestPassword = 128;

    /// <summary>Blanks around a name are no part of it.</summary>
    public static bool Allow(string name, string password) =>
        name.Trim().Length is > 0 and <= LongestName && !name.Any(char.IsControl) && password.Length is >= ShortestPassword and <= LongestPassword;
}
