namespace MainGame;

/// <summary>
/// The one rule for a save and its copy on the server, which other machines replace too: what may happen to the two without asking
/// the player. Two that have parted never take each other's place.
/// </summary>
public static class TwoSaves
{
    public enum Verdict
    {
        /// <summary>The server has not answered.</summary>
        Nothing,

        /// <summary>The save may replace the copy.</summary>
        Upload,

        /// <summary>The copy may replace the save.</summary>
        Restore,

        /// <summary>Both stay until the player has chosen.</summary>
        Ask,
    }

    /// <param name="account">Whose copy it is.</param>
    /// <param name="found">What the server has; no copy when there is none.</param>
    public static Verdict Decide(SaveContent save, string account, (bool IsKnown, CloudCopy? Copy) found)
    {
        if (!found.IsKnown) return Verdict.Nothing;
        var marks = save.Player.FindCopyMarks(account);
        if (found.Copy is not { } copy || marks?.Find(copy.Mark) != null) return Verdict.Upload;
        if (SaveContent.Of(copy) is not { } other) return Verdict.Ask;
        if (save.Player.copyMarks == null && save.Player.uid == copy.uid && save.Holds(other)) return Verdict.Upload;
        if (!HasNews(save, account) && other.Holds(save)) return Verdict.Restore;
        // Another machine has only opened the game and closed it again.
        return save.Player.uid == copy.uid && other.Earned == marks?.agreed?.earned && save.Holds(other) ? Verdict.Upload : Verdict.Ask;
    }

    /// <summary>Something was earned since the save agreed with the account's copy, or since its beginning.</summary>
    public static bool HasNews(SaveContent save, string account) => save.Earned > (save.Player.FindCopyMarks(account)?.agreed?.earned ?? 0);
}
