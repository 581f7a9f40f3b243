namespace MainGame;

/// <summary>What is explained after the deal of a daily challenge: its quests the very first time, later each day's cards once.</summary>
internal static class DailyGuides
{
    private static ChallengeConfig? Today => PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().todayChallengeConfig;

    public static void TryGuide()
    {
        var record = SaveDataMgr.S.GetData<DailyChallengeData>();
        if (Today is not { } today) return;
        var isShown = record.showedDCGuide
            ? !record.GetShowedDCGuideMap(today.date) && ShowCards()
            : FeaturePanels.Open("GuideDailyChallengeInGamePanel");
        if (!isShown) return;
        record.SetShowedDCGuide(true);
        record.SetShowedDCGuideMap(today.date);
    }

    /// <summary>Tells what today's special cards do; false when that cannot be shown.</summary>
    public static bool ShowCards() => Today is { } today && FeaturePanels.Open("DailyChallengeInfoPanel", today.specialCards);
}
