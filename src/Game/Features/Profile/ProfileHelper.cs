using ZendaFramework;

namespace MainGame;

/// <summary>Whoever meets other players needs a name and a picture first.</summary>
public static class ProfileHelper
{
    private const int IdLength = 9;

    /// <summary>Asks for what is missing; true when something was, and the caller has to wait.</summary>
    /// <param name="type">How it goes on afterwards: 1 the profile, 2 the daily challenge, 3 the island race.</param>
    public static bool TryShowSelectHeadOrName(int type)
    {
        var player = SaveDataMgr.S.GetGameData();
        if (string.IsNullOrEmpty(player.userName)) ProfileNamePanel.Open(type);
        else if (player.headId == -1) ProfileHeadPanel.Open(type);
        else return false;
        return true;
    }

    /// <summary>Hides the middle of another player's id.</summary>
    public static string MaskMiddleThree(string input) =>
        input.Length == IdLength && input.All(char.IsAsciiDigit) ? $"{input[..3]}***{input[^3..]}" : input;
}
