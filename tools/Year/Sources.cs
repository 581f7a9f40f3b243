namespace MainGame.Playing;

/// <summary>Where a gain comes from, by the reason that the game gives for it.</summary>
internal static class Sources
{
    private static string Level => $"{WordHelper.GetConfigLanguage()} level {SaveDataMgr.S.GetData<LevelsData>().GetCurLevel()}";

    public static Source Find(int item, int reason) => (item, reason) switch
    {
        (ItemId.Star, _) => new("stars", _ => Level),
        (_, 7) => new("free turn", Day, IsOneItem: true),
        (_, 8) => new("turn for an ad"),
        (_, 9) => new("star box"),
        (_, 11 or 12) => new("books"),
        (_, 21) => new("challenge rank", Day),
        (_, 22) => new("race stage"),
        (_, 24) => new("dive shell"),
        _ => new($"reason {reason}:"),
    };

    private static string Day(DateTime now) => $"{now:yyyy-MM-dd}";

    /// <param name="Occasion">Names what it pays for only once; null if it may pay again and again.</param>
    /// <param name="IsOneItem">An occasion brings one kind of item, whichever it is.</param>
    internal sealed record Source(string Name, Func<DateTime, string>? Occasion = null, bool IsOneItem = false);
}
