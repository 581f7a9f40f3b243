using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Decides what the player sees first after a deal: a lesson, a gift or a hint, and never two at once. Each of them comes once;
/// the lessons keep the record of it themselves.
/// </summary>
internal sealed class GuideChain(GamePanel panel)
{
    private readonly StreakGift gift = new(panel);

    private int Level => panel.Run.level;

    private bool IsCovered => StepGuide.IsCovered(panel, below: null);

    private static GuideConfig Levels => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>();

    /// <param name="tryGuideScout">Off when the win streak has just given its gift.</param>
    public async Task TryGuide(bool tryGuideScout)
    {
        var run = panel.Run;
        if (run.gamePlayType != GamePlayType.Normal) return;
        // A popup that the player has opened during the deal goes first.
        if (IsCovered) await Wait.Until(() => run.IsOver || !IsCovered, panel.Node);
        if (run.IsOver || TryFirstLesson()) return;
        if (TryBonusGuide(run)) return;
        if (TrySpecialCardGuide() || TryPropGuide())
        {
            await GiveGiftAfterLesson(run);
            return;
        }
        if (tryGuideScout) await GiveGift();
        if (run.IsOver || panel.adMagicRoot.TryOffer() || TryLostWordGuide()) return;
        if (IsOpen("guide_scoutMul") && Level >= Levels.GetGuideLevel("guide_scoutMul")) panel.ScoutMul.ShowGuide();
    }

    private async Task GiveGift()
    {
        if (gift.GetDueGrade() is > 0 and var grade) await gift.TryGetScoutGift(grade);
    }

    /// <summary>A lesson in the middle of the chain takes the place of all that follows but the gift, which waits for it.</summary>
    private async Task GiveGiftAfterLesson(LevelRun run)
    {
        await Wait.Until(() => run.IsOver || !IsCovered && panel.CanTouch() && !panel.Hammer.IsOn, panel.Node);
        if (!run.IsOver) await GiveGift();
    }

    private static bool IsOpen(string guide) => !GamePanel.Guides.IsComplete(guide);

    private bool TryFirstLesson()
    {
        if (!Switches.IsNewGuide && Level is 4 or 5) PlayReports.Report(GameReportEvents.new_guide, [("step", $"{Level}-1")]);
        // The lessons are named after their levels in the shorter tutorial.
        var lesson = Switches.IsNewGuide ? Level switch { 1 => 1, 4 => 5, 10 => 3, _ => 0 } : Level;
        return lesson switch
        {
            1 => Teach<Guide1_BPanel>("Bguide_start1", PanelType.Top),
            3 => !GamePanelHelper.KnowsStars && Teach<Guide3_BPanel>("Bguide_start3", PanelType.Top),
            5 => Teach<Guide5_BPanel>("Bguide_start5", PanelType.Top),
            _ => false,
        };
    }

    private static bool Teach<T>(string guide, PanelType band) where T : PlayGuide
    {
        if (!IsOpen(guide)) return false;
        UIMgr.S.OpenPanel<T>(band, null);
        return true;
    }

    /// <summary>The first goal of each kind is explained; then the chain goes on.</summary>
    private bool TryBonusGuide(LevelRun run)
    {
        if (run.Goal is not { } goal || !IsOpen(GuideBonusPanel.GetBonusGuideName(goal.Type))) return false;
        UIMgr.S.OpenPanel<GuideBonusPanel>(lesson => lesson.RegisterCloseAction(() => GoOn(run, goal)));
        return true;
    }

    /// <summary>Not after a lesson that was cut off: it would begin anew at once.</summary>
    private void GoOn(LevelRun run, BonusGoal goal)
    {
        if (panel.Run == run && !IsOpen(GuideBonusPanel.GetBonusGuideName(goal.Type))) TryGuide(tryGuideScout: true).Forget();
    }

    private bool TrySpecialCardGuide()
    {
        foreach (var (guide, level) in Levels.GetSpecialGuideDic())
            if (level == Level && IsOpen(guide) && GuideSpecialCardPanel.IsAbout(guide, panel.Run.Board.Grid))
            {
                GuideSpecialCardPanel.Open(guide);
                return true;
            }
        return false;
    }

    private bool TryPropGuide() =>
        TryPropGuide<GuideWildPanel>("guide_propWild", PanelType.Auto) || TryPropGuide<GuideHammerPanel>("guide_propHammer", PanelType.Auto)
        || TryPropGuide<GuideShufflePanel>("guide_propShuffle", PanelType.Top) || TryPropGuide<GuideShowBestPanel>("guide_showbest", PanelType.Top);

    private bool TryPropGuide<T>(string guide, PanelType band) where T : BoosterGuide => Levels.GetGuideLevel(guide) == Level && Teach<T>(guide, band);

    private bool TryLostWordGuide()
    {
        var books = SaveDataMgr.S.GetData<BookShelfData>();
        if (books.isGuideLostWordBtn || !panel.LostWords.Button.Active) return false;
        UIMgr.S.OpenPanel<GuideLostWordPanel>();
        PlayReports.ReportTap(GameReportEvents.lost_word_guide);
        books.SetIsGuideLostWordBtn(true);
        return true;
    }
}
