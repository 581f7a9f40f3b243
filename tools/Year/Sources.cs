namespace MainGame.Playing;

/// <summary>Where a gain comes from, by the reason that the game gives for it.</summary>
internal static class Sources
{
    /// <summary>What is bought has the product's key in the store as its reason.</summary>
    private const int FirstStoreKey = 100_000_000;

    private static string Level => $"{WordHelper.GetConfigLanguage()} level {SaveDataMgr.S.GetData<LevelsData>().GetCurLevel()}";

    public static Source Find(int item, int reason) => (item, reason) switch
    {
        (ItemId.Star, _) => new("stars", _ => Level),
        (_, 5) => new("free coins", Day),
        (_, 6) => new("coins for an ad"),
        (_, 7) => new("free turn", Day, IsOneItem: true),
        (_, 8) => new("turn for an ad"),
        (_, 9) => new("star box"),
        (_, 10) => new("land box", _ => Level),
        (_, 11 or 12) => new("books"),
        (_, 13) => new("level goal", _ => Level),
        (_, 17 or 18 or 19) => new("streak gift", _ => Level),
        (_, 21) => new("challenge rank", Day),
        (_, 22) => new("race stage"),
        (_, 24) => new("dive shell"),
        (_, 26) => new("island share", _ => Level),
        (ItemId.Pearl, 999) => new("pearls of a level"),
        (_, >= FirstStoreKey) => new("purchases"),
        _ => new("others"),
    };

    private static string Day(DateTime now) => $"{now:yyyy-MM-dd}";

    /// <param name="Occasion">Names what it pays for only once; null if it may pay again and again.</param>
    /// <param name="IsOneItem">An occasion brings one kind of item, whichever it is.</param>
    internal sealed record Source(string Name, Func<DateTime, string>? Occasion = null, bool IsOneItem = false);
}
