/*
 * Cheat buttons that hand out items, reset event and guide records, open screens and push the top
 * task forward. The top task buttons submit progress through Collect first and only then ask the
 * home panel to animate, so the animation starts after the new figures are in. When no home panel
 * is found, the progress is still submitted and only the animation is skipped.
 */
using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <remarks>Gifts, the top task, and ways into screens that are otherwise long in coming.</remarks>
public sealed partial class UniversalTest
{
    private static HomePanel? Home => UIMgr.S.FindPanel<HomePanel>();

    /// <summary>
    /// Worked out anew at each use, so a double that has run out stops counting with the next
    /// press.
    /// </summary>
    private int Multiple => Items.CheckTaskDoubleInDuration() ? 2 : 1;

    [ABTestBtn("来财", BtnColor.Red)]
    private void 钱() => Items.AddCoin(5000, ItemReason.None, flyNum: 0, Vector3.Zero);

    [ABTestBtn]
    private void 双倍道具() => Items.AddItem(ItemId.DoubleReward, 1);

    [ABTestBtn]
    private void 书架L() => this.GetSystem<BookShelfSystem>().SetWordList(this.GetModel<BookShelfModel>().GetConfig(4)!.words);

    [ABTestBtn]
    private static void 旅行日记补偿() => Data<JournalData>().SetIsParticipatingInCompensation(true);

    [ABTestBtn]
    private static void 复活节重置() => Data<HalloweenData25>().Reset();

    [ABTestBtn]
    private static void 要好评() => UIMgr.S.OpenPanel<RatePanel>();

    [ABTestBtn("音频", BtnColor.Yellow)]
    private static void 订阅() => UIMgr.S.OpenPanel<WeekSubscribePanel>();

    [ABTestBtn]
    private static void 震动测试界面() => UIMgr.S.OpenPanel<VirbrateTestPanel>();

    [ABTestBtn]
    private static void TopGuide()
    {
        Data<GuideData>().UnComplete("guide_topTask_firstEnter");
        Data<GuideData>().UnComplete("guide_topTask");
    }

    /// <summary>To just before the end of stage 25.</summary>
    [ABTestBtn]
    private void 任务顶级()
    {
        // Passes 1 instead of Multiple, so that a running double cannot overshoot the stage: a
        // total of 500 submits 400.
        Collect(this.GetModel<TopTaskModel>().GetRewardConfig(25)!.total - 100, 1);
        Home?.TopTask.DoSubmitAnim(showRewardPanel: true, null);
    }

    [ABTestBtn]
    private void 增加任务进度()
    {
        Collect(50, Multiple);
        Home?.TopTask.DoSubmitAnim(showRewardPanel: true, null);
    }

    [ABTestBtn]
    private void 增加星星和任务()
    {
        Items.AddStar(3, Multiple);
        Collect(100, Multiple);
        Home?.HomeRefreshAnim();
    }

    /// <summary>A race counts either cards or points, and ignores the other.</summary>
    private void Collect(int count, int multiple)
    {
        var race = this.GetSystem<TopTaskSystem>();
        race.TrySubmitCards(count, multiple);
        race.TrySubmitPoints(count, multiple);
    }
}
