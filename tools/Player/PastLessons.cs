namespace MainGame.Playing;

/// <summary>What a player has been taught on the way to his level.</summary>
internal static class PastLessons
{
    private const int FirstStarBoxLevel = 4;
    private const int FirstLevelAfterLessons = 12;

    public static void Learn(int level, IEnumerable<string> unseen)
    {
        var guides = SaveDataMgr.S.GetData<GuideData>();
        GuideHelper.ForceSkipGuide();
        if (level > FirstStarBoxLevel)
        {
            guides.Complete("guide_starBox");
            guides.SetHandGuideUnlock(true);
        }
        if (level >= FirstLevelAfterLessons) LearnWhatHasNoLevel(level, guides);
        SaveDataMgr.S.GetGameData().SetShowRate(!unseen.Contains(nameof(RatePanel)));
        foreach (var lesson in unseen) guides.UnComplete(lesson);
    }

    /// <summary>These come when their subject first does, which a made save cannot know.</summary>
    private static void LearnWhatHasNoLevel(int level, GuideData guides)
    {
        foreach (var goal in Enum.GetValues<BonusGoalType>()) guides.Complete(GuideBonusPanel.GetBonusGuideName(goal));
        SaveDataMgr.S.GetData<BookShelfData>().SetIsGuideLostWordBtn(true);
        if (PlayerArchitecture.S.GetModel<BookShelfModel>().CanGuide()) guides.Complete("guide_bookShelf");
        if (guides.IsComplete("guide_showbest")) SaveDataMgr.S.GetGameData().SetIsShowMagicBtnGuide(true);
        // The gifts of a streak are explained after the win that unlocks them, so a player who comes from it has yet to hear of them.
        if (level - 2 > ScoutGiftSystem.LastLevelWithout) guides.SetIsShowScoutGiftGuide(true);
    }
}
