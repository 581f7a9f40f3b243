using ZendaFramework;

namespace MainGame;

/// <summary>The classes that a save consists of. A record that has just been read may ask for those that stand before it.</summary>
internal static class SavedRecords
{
    public static IReadOnlyList<Type> Types { get; } = [.. CreateHandlers("").Select(handler => handler.Type)];

    public static IDataClassHandler[] CreateHandlers(string folder) =>
    [
        new DataClassHandler<GameData>(folder),
        new DataClassHandler<BookShelfData>(folder),
        new DataClassHandler<CompensationData>(folder),
        new DataClassHandler<DailyChallengeData>(folder),
        new DataClassHandler<DailyRewardData>(folder),
        new DataClassHandler<DailyTaskData>(folder),
        new DataClassHandler<DeepDiveJourneyData>(folder),
        new DataClassHandler<DeepDiveJourneyLastData>(folder),
        new DataClassHandler<HalloweenData25>(folder),
        new DataClassHandler<EndlessBoxSaveData>(folder),
        new DataClassHandler<FeatureData>(folder),
        new DataClassHandler<LaborDay25Data>(folder),
        new DataClassHandler<GuideData>(folder),
        new DataClassHandler<HotFixData>(folder),
        new DataClassHandler<IslandRushData>(folder),
        new DataClassHandler<ItemData>(folder),
        new DataClassHandler<JournalData>(folder),
        new DataClassHandler<LandData>(folder),
        new DataClassHandler<LevelsData>(folder),
        new DataClassHandler<NotificationData>(folder),
        new DataClassHandler<SettingData>(folder),
        new DataClassHandler<ShareData>(folder),
        new DataClassHandler<ShopData>(folder),
        new DataClassHandler<ShoppingCartData>(folder),
        new DataClassHandler<SpinData>(folder),
        new DataClassHandler<StarBoxData>(folder),
        new DataClassHandler<SubscribeData>(folder),
        new DataClassHandler<TemporaryEventsData>(folder),
        new DataClassHandler<TopTaskData>(folder),
        new DataClassHandler<UserInfoData>(folder),
        new DataClassHandler<IAPSaveData>(folder),
    ];

    /// <summary>
    /// A file does not say whose it is, and one of another version lacks some members and has others. It is taken for a stranger
    /// when it has none of the class's members, or more of another record's.
    /// </summary>
    public static bool IsOwnText(Type type, HashSet<string> names)
    {
        var own = CountKnown(type);
        if (own == 0 && SerializeHelper.GetSavedNames(type).Any()) return false;
        return Types.All(other => CountKnown(other) <= own);

        int CountKnown(Type record) => SerializeHelper.GetSavedNames(record).Count(names.Contains);
    }
}
