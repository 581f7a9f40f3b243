using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// What happens whenever the player comes home: the screen slides in, what was earned flies in, a full star box opens, and
/// then there may be something to say. Taps are held back meanwhile and let go at every end. A new arrival takes over from
/// one that is still under way.
/// </summary>
internal sealed class HomeArrival(HomePanel home, Animator screen)
{
    private const float SlideShare = 0.4f;
    private const float SlideAtMost = 2;
    private const float LeaveAtMost = 3;
    private const float IconDelay = 0.1f;
    private const float IconStep = 0.05f;
    private const float IdleAtMost = 10;

    private int current;
    private bool isFirstDue;
    private bool isLevelWanted;

    private static int LastLevelWithoutBoxLesson => Switches.IsNewGuide ? 10 : 3;

    private static GuideData Guides => SaveDataMgr.S.GetData<GuideData>();

    public void HomeAnim(bool isFirst)
    {
        isFirstDue |= isFirst;
        Run(++current).Forget();
    }

    /// <summary>The player has clicked on the next level: it opens as soon as nothing is left that he has to see first.</summary>
    public void LetLevelFollow() => isLevelWanted = true;

    /// <summary>The player goes off to a level. An arrival that is still under way ends here; the next one has to say the rest.</summary>
    public void HomeCloseAnim()
    {
        current++;
        home.noTouch = true;
        if (screen.Has("Close")) screen.Play("Close");
        home.TopTask.CheckCompletedShowing();
        home.DeepDiveJourney.RefreshAfterLeaveHome();
        ResetIconPos();
        ComeBackAlone(current).Forget();
    }

    /// <summary>The player gets his buttons back if no level opens after all, or if the last screen to close does not tell.</summary>
    private async Task ComeBackAlone(int arrival)
    {
        await home.WaitForSeconds(LeaveAtMost);
        await Wait.Until(() => arrival != current || UIMgr.S.IsBackHomePanel(), home.Node);
        if (arrival == current) HomeAnim(isFirst: false);
    }

    private async Task Run(int arrival)
    {
        home.noTouch = true;
        isLevelWanted = false;
        Hurry.AtClick(home.Node, () => isLevelWanted, () => arrival != current || !home.noTouch).Forget();
        try
        {
            foreach (var step in Steps())
            {
                if (!await step()) return;
                if (arrival != current) return;
            }
        }
        finally
        {
            if (arrival == current) home.noTouch = false;
        }
        var isFirst = isFirstDue;
        isFirstDue = false;
        if (!home.AfterHomeAnim(isFirst, isLevelWanted) && isLevelWanted) home.OpenNextLevel();
    }

    /// <summary>Each says whether there is anything left to do.</summary>
    private IEnumerable<Func<Task<bool>>> Steps() => [SlideIn, CollectCameras, CollectTopTask, CollectStars, CollectPearls, ExplainStarBox, OpenStarBox];

    private async Task<bool> SlideIn()
    {
        home.Sequential();
        ResetIconPos();
        screen.Play("Open");
        PlayIconAnim();
        await Wait.Until(() => screen.CurrentState != "Open" || screen.NormalisedTime >= SlideShare, SlideAtMost, home.Node);
        return true;
    }

    private async Task<bool> CollectCameras()
    {
        if (home.Top_Camera_HomePanel_Camera.CheckCollectCameras() is > 0 and var seconds) await home.WaitForSeconds(seconds);
        return true;
    }

    private async Task<bool> CollectTopTask()
    {
        await WaitWhileBusy(home.TopTask.DoSubmitAnimAsync());
        return true;
    }

    private async Task<bool> CollectStars()
    {
        if (home.Box_HomePanel_Box.CollectStar() is not (> 0 and var seconds)) return true;
        // A box opens when the stars that fill it are there.
        await home.WaitForSeconds(home.GetSystem<StarBoxSystem>().CanOpen() ? seconds : 0.5f);
        return true;
    }

    private async Task<bool> CollectPearls()
    {
        if (home.DeepDiveJourney.CheckCollectPearls() is > 0 and var seconds) await home.WaitForSeconds(seconds);
        return true;
    }

    /// <summary>The first full box is opened by its lesson, which then goes on with what there is to say.</summary>
    private async Task<bool> ExplainStarBox()
    {
        var isDue = !Guides.IsComplete("guide_starBox") && HomePanel.CurLevel > LastLevelWithoutBoxLesson
            && home.GetSystem<StarBoxSystem>().CanOpen() && UIMgr.S.IsBackHomePanel();
        if (isDue) await home.Teach<GuideStarBoxPanel>();
        return !isDue;
    }

    /// <summary>The tabs answer during an arrival. For a player who has gone to one, the box waits until he is back.</summary>
    private async Task<bool> OpenStarBox()
    {
        if (UIMgr.S.IsBackHomePanel()) home.CollectBox(null, 0);
        await Wait.Until(() => !home.Box_HomePanel_Box.IsClaiming, home.Node);
        await home.WaitForSeconds(0.15f);
        return true;
    }

    /// <summary>Waits as long as popups keep the player busy, but not for long on the bare home screen.</summary>
    private async Task WaitWhileBusy(Task task)
    {
        var idle = 0f;
        await Wait.Until(() =>
        {
            idle = UIMgr.S.IsBackHomePanel() ? idle + Engine.Current.Clock.UnscaledDeltaTime : 0;
            return task.IsCompleted || idle > IdleAtMost;
        }, home.Node);
    }

    /// <summary>A hidden tile stays in its place: it may appear later, when nothing slides it in.</summary>
    private void ResetIconPos()
    {
        foreach (var entry in home.Entries.Where(entry => entry.IsShown)) entry.MoveAside();
    }

    private void PlayIconAnim()
    {
        var delay = IconDelay;
        foreach (var entry in home.Entries.Where(entry => entry.IsShown))
        {
            entry.SlideIn(delay);
            delay += IconStep;
        }
    }
}
