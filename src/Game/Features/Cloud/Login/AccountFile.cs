using System.Text;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Keeps the login over restarts: in a file that only its user can read, and outside the save, which travels.</summary>
internal static class AccountFile
{
    private static string Place => PrivateFolder.Combine("account.json");

    /// <summary>Null also when the settings name another server by now, which is not to see the token.</summary>
    public static Account? Read()
    {
        try
        {
            var stored = File.Exists(Place) ? JsonHelper.ToObject<Stored>(File.ReadAllText(Place)) : null;
            return stored?.Server == MirthNetHelper.remoteUrl && stored.Account is { AccountId: not null, Name: not null, AccessToken: not null }
                ? stored.Account
                : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"The login cannot be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>Where this fails, the login lasts as long as the program.</summary>
    public static void Write(Account account)
    {
        var content = Encoding.UTF8.GetBytes(JsonHelper.ToJson(new Stored(MirthNetHelper.remoteUrl, account)));
        try
        {
            WholeFile.Write(Place, file => file.Write(content), isSecret: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"The login cannot be kept: {exception.Message}");
        }
    }

    public static void Delete() => File.Delete(Place);

    private sealed record Stored(string Server, Account? Account);
}
