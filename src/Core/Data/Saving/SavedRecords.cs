using ZendaFramework;

namespace MainGame;

/// <summary>The classes that a save consists of. A record that has just been read may ask for those that stand before it.</summary>
internal static class SavedRecords
{
    public static IReadOnlyList<Type> Types { get; } = [.. CreateHandlers(new("")).Select(handler => handler.Type)];

    public static IDataClassHandler[] CreateHandlers(SaveWriter writer) =>
    [
        new DataClassHandler<GameData>(writer, IsOwnText),
        new DataClassHandler<BookShelfData>(writer, IsOwnText),
        new DataClassHandler<CompensationData>(writer, IsOwnText),
        new DataClassHandler<DailyChallengeData>(writer, IsOwnText),
        new DataClassHandler<DailyRewardData>(writer, IsOwnText),
        new DataClassHandler<DailyTaskData>(writer, IsOwnText),
        new DataClassHandler<DeepDiveJourneyData>(writer, IsOwnText),
        new DataClassHandler<DeepDiveJourneyLastData>(writer, IsOwnText),
        new DataClassHandler<HalloweenData25>(writer, IsOwnText),
        new DataClassHandler<EndlessBoxSaveData>(writer, IsOwnText),
        new DataClassHandler<FeatureData>(writer, IsOwnText),
        new DataClassHandler<LaborDay25Data>(writer, IsOwnText),
        new DataClassHandler<GuideData>(writer, IsOwnText),
        new DataClassHandler<HotFixData>(writer, IsOwnText),
        new DataClassHandler<IslandRushData>(writer, IsOwnText),
        new DataClassHandler<ItemData>(writer, IsOwnText),
        new DataClassHandler<JournalData>(writer, IsOwnText),
        new DataClassHandler<LandData>(writer, IsOwnText),
        new DataClassHandler<LevelsData>(writer, IsOwnText),
        new DataClassHandler<NotificationData>(writer, IsOwnText),
        new DataClassHandler<SettingData>(writer, IsOwnText),
        new DataClassHandler<ShareData>(writer, IsOwnText),
        new DataClassHandler<ShopData>(writer, IsOwnText),
        new DataClassHandler<ShoppingCartData>(writer, IsOwnText),
        new DataClassHandler<SpinData>(writer, IsOwnText),
        new DataClassHandler<StarBoxData>(writer, IsOwnText),
        new DataClassHandler<SubscribeData>(writer, IsOwnText),
        new DataClassHandler<TemporaryEventsData>(writer, IsOwnText),
        new DataClassHandler<TopTaskData>(writer, IsOwnText),
        new DataClassHandler<UserInfoData>(writer, IsOwnText),
        new DataClassHandler<IAPSaveData>(writer, IsOwnText),
    ];

    /// <summary>
    /// A file does not say whose it is, and one of another version lacks some members and has others. It is taken for a stranger
    /// when it has none of the class's members, or more of another record's.
    /// </summary>
    private static bool IsOwnText(Type type, HashSet<string> names)
    {
        var own = CountKnown(type);
        if (own == 0 && SerializeHelper.GetSavedNames(type).Any()) return false;
        return Types.All(other => CountKnown(other) <= own);

        int CountKnown(Type record) => SerializeHelper.GetSavedNames(record).Count(names.Contains);
    }
}
