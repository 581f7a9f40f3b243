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
        (_, ItemReason.FreeCoins) => new("free coins", Day),
        (_, ItemReason.CoinsForAd) => new("coins for an ad"),
        (_, ItemReason.FreeSpin) => new("free turn", Day, IsOneItem: true),
        (_, ItemReason.SpinForAd) => new("turn for an ad"),
        (_, ItemReason.StarBox) => new("star box"),
        (_, ItemReason.LandBox) => new("land box", _ => Level),
        (_, ItemReason.WholeBook or ItemReason.BookWords) => new("books"),
        (_, ItemReason.LevelGoal) => new("level goal", _ => Level),
        (_, >= ItemReason.FirstStreakGift and <= ItemReason.ThirdStreakGift) => new("streak gift", _ => Level),
        (_, ItemReason.ChallengeRank) => new("challenge rank", Day),
        (_, ItemReason.TopTaskStage) => new("race stage"),
        (_, ItemReason.DeepDiveStop) => new("dive shell"),
        (_, ItemReason.IslandRushShare) => new("island share", _ => Level),
        (ItemId.Pearl, ItemReason.WonLevel) => new("pearls of a level"),
        (_, >= FirstStoreKey) => new("purchases"),
        _ => new("others"),
    };

    private static string Day(DateTime now) => $"{now:yyyy-MM-dd}";

    /// <param name="Occasion">Names what it pays for only once; null if it may pay again and again.</param>
    /// <param name="IsOneItem">An occasion brings one kind of item, whichever it is.</param>
    internal sealed record Source(string Name, Func<DateTime, string>? Occasion = null, bool IsOneItem = false);
}
