using ZendaFramework;

namespace MainGame;

/// <summary>What the player is told around a daily challenge.</summary>
internal static class DailyGuides
{
    private static DailyChallengeSystem Challenges => PlayerArchitecture.S.GetSystem<DailyChallengeSystem>();

    /// <summary>After the deal: the quests the very first time, later each day's cards once.</summary>
    public static void TryGuide()
    {
        var record = SaveDataMgr.S.GetData<DailyChallengeData>();
        if (Challenges.todayChallengeConfig is not { } today) return;
        if (!record.showedDCGuide) UIMgr.S.OpenPanel<GuideDailyChallengeInGamePanel>();
        else if (!record.GetShowedDCGuideMap(today.date)) ShowCards();
        record.SetShowedDCGuide(true);
        record.SetShowedDCGuideMap(today.date);
    }

    /// <summary>Tells what today's special cards do; false when they are not known.</summary>
    public static bool ShowCards()
    {
        if (Challenges.todayChallengeConfig is not { } today) return false;
        DailyChallengeInfoPanel.Open(today.specialCards);
        return true;
    }

    /// <summary>Asks first when the day is nearly over, and then begins the game. False when there is no need to ask.</summary>
    public static bool WarnsIfLate(Action begin)
    {
        var left = Challenges.GetLeftTime();
        if (left > DailyChallengeSystem.LateSeconds) return false;
        var end = GameClock.S.DailyChallengeTime.AddSeconds(left);
        PublicDialogPanel.Open(
            I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Guide5), I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Guide4),
            () => (int)(end - GameClock.S.DailyChallengeTime).TotalSeconds, begin);
        return true;
    }

    public static void Report(int step) => EventReportMgr.Report(GameReportEvents.daily_challenge_guide, "step", step);

    public static void ReportOnce(int step)
    {
        var (guides, key) = (SaveDataMgr.S.GetData<GuideData>(), $"daily_challenge_guide_step_{step}");
        if (guides.IsComplete(key)) return;
        Report(step);
        guides.Complete(key);
    }
}
