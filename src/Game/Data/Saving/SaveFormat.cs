using System.Text.Json.Serialization;

namespace MainGame;

/// <summary>
/// The members of every record, collected by the compiler: finding them at run time would take most of the time of a start.
/// </summary>
[JsonSourceGenerationOptions(
    GenerationMode = JsonSourceGenerationMode.Metadata, IncludeFields = true, IgnoreReadOnlyProperties = true)]
[JsonSerializable(typeof(GameData))]
[JsonSerializable(typeof(BookShelfData))]
[JsonSerializable(typeof(CompensationData))]
[JsonSerializable(typeof(DailyChallengeData))]
[JsonSerializable(typeof(DailyRewardData))]
[JsonSerializable(typeof(DailyTaskData))]
[JsonSerializable(typeof(DeepDiveJourneyData))]
[JsonSerializable(typeof(DeepDiveJourneyLastData))]
[JsonSerializable(typeof(HalloweenData25))]
[JsonSerializable(typeof(EndlessBoxSaveData))]
[JsonSerializable(typeof(FeatureData))]
[JsonSerializable(typeof(LaborDay25Data))]
[JsonSerializable(typeof(GuideData))]
[JsonSerializable(typeof(HotFixData))]
[JsonSerializable(typeof(IslandRushData))]
[JsonSerializable(typeof(ItemData))]
[JsonSerializable(typeof(JournalData))]
[JsonSerializable(typeof(LandData))]
[JsonSerializable(typeof(LevelsData))]
[JsonSerializable(typeof(NotificationData))]
[JsonSerializable(typeof(SettingData))]
[JsonSerializable(typeof(ShareData))]
[JsonSerializable(typeof(ShopData))]
[JsonSerializable(typeof(ShoppingCartData))]
[JsonSerializable(typeof(SpinData))]
[JsonSerializable(typeof(StarBoxData))]
[JsonSerializable(typeof(SubscribeData))]
[JsonSerializable(typeof(TemporaryEventsData))]
[JsonSerializable(typeof(TopTaskData))]
[JsonSerializable(typeof(UserInfoData))]
[JsonSerializable(typeof(IAPSaveData))]
internal sealed partial class SaveFormat : JsonSerializerContext;
