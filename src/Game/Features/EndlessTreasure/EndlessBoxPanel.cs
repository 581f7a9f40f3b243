/*
 * Shows the chain as a fixed row of places through which a few reused boxes move.
 * EndlessTreasureSystem saves and grants first and then raises Claimed; this panel only plays the
 * result. Claims are queued in the show task, so each animation starts from the places that the
 * one before it left. A timer closes the panel when the time runs out or another chain begins.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The next six boxes of the endless treasure. It shows what <see cref="EndlessTreasureSystem"/> has done, so closing it loses nothing.</summary>
[UIInfoConfig(nameof(EndlessBoxPanel))]
public sealed class EndlessBoxPanel : TreasureScreen
{
    /// <summary>Each box sets off this long after the one before it.</summary>
    private const float StepSeconds = 0.1f;

    private static readonly Vector2 Aside = new(600, 0);

    [Bound("Safe/Timer/Label")] private readonly MyText leftTime = null!;
    [Bound] private readonly StarfishBar progress = null!;
    [Bound] private readonly Node boxRoot = null!;
    [Bound("Safe/Spare/EndlessBox")] private readonly Node endlessBox = null!;

    private EndlessBoxContainer[] endlessContainers = [];
    private Task show = Task.CompletedTask;
    private int chain;

    /// <summary>The chain is moving up, and its boxes take no taps.</summary>
    public bool moving { get; private set; }

    public EndlessBox FirstBox => endlessContainers[0].endlessBox;

    /// <param name="position">Where it is opened from, for reports.</param>
    public static void Open(int position) => UIMgr.S.OpenPanel<EndlessBoxPanel>(position);

    public void OpenNextBox() => Treasure.OpenNextBox(openPos);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        TreasureReports.ReportOpening(openPos);
        chain = Treasure.Chain;
        RefreshTimeUI();
        // Places that are already filled mean that the panel was set up before; going on would add
        // a second timer and a second set of boxes.
        if (Treasure.SecondsLeft < 1 || endlessContainers.Length > 0) return;
        TweenHelper.AddTimer(-1, 1, RefreshTimeUI, Node, isImmeExecute: false);
        // Grants come before the bar is drawn, so that it starts from the starfish box reached
        // after them.
        Treasure.CatchUp();
        progress.RefreshStarFishProgress(EndlessTreasureSystem.Data.starFishCount, EndlessTreasureSystem.Data.starFishBoxId);
        InitContainerBoxes();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        Treasure.Claimed += OnClaimed;
    }

    /// <summary>
    /// The system also reads from Claimed whether a screen is there to show a bought box, and opens
    /// the reward panel if not, so the handler must not outlive the panel.
    /// </summary>
    protected override void RemoveEvent() => Treasure.Claimed -= OnClaimed;

    private void RefreshTimeUI()
    {
        leftTime.Value = DateHelper.FormatLeftTimeTwo(Math.Max(0, Treasure.SecondsLeft));
        if (Treasure.SecondsLeft < 1 || Treasure.Chain != chain) CloseSelfPanel();
    }

    private void InitContainerBoxes()
    {
        endlessContainers = [.. boxRoot.AllBelow<EndlessBoxContainer>()];
        foreach (var (ahead, slot) in endlessContainers.Index())
        {
            slot.FillBox(endlessBox.Copy(boxRoot).Get<EndlessBox>()!);
            slot.endlessBox.Init(EndlessTreasureSystem.GetBox(ahead));
        }
    }

    /// <summary>
    /// The old task is passed on before the new one replaces it, so each claim waits for the one
    /// before.
    /// </summary>
    private void OnClaimed(TreasureClaim claim) => (show = Show(claim, after: show)).Forget();

    private async Task Show(TreasureClaim claim, Task after)
    {
        await after;
        await FirstBox.DoGotRewardAnim(claim, progress);
        moving = true;
        try
        {
            await DoAnim();
        }
        finally
        {
            // Reset even if the animation fails, or the boxes would go on ignoring taps.
            moving = false;
        }
    }

    /// <summary>The empty box shrinks away, the others move up, and it comes back from the side as the last one.</summary>
    private async Task DoAnim()
    {
        // Kept here because the first Fetch puts another box in the first place.
        var taken = FirstBox;
        taken.Node.ScaleTo(0, EndlessBoxContainer.MoveSeconds);
        // Going upwards, each place gives its box away before it gets a new one. With six places,
        // the boxes of places 1 to 5 go to places 0 to 4.
        for (var slot = 1; slot < endlessContainers.Length; slot++)
        {
            await WaitForSeconds(StepSeconds);
            var move = endlessContainers[slot - 1].Fetch(endlessContainers[slot].endlessBox);
            if (slot == 1) UnlockAfter(move).Forget();
        }
        await WaitForSeconds(StepSeconds);
        var last = endlessContainers[^1];
        // The last place still names the box that has just left it. If that is box 16, the emptied
        // one becomes 17. This has to come before Fetch, which puts the emptied box itself there.
        taken.Init(EndlessTreasureSystem.Boxes.GetConfig(last.endlessBox.config.id + 1)!);
        taken.Node.Scale = Vector2.One;
        taken.Node.LocalPosition = last.Node.LocalPosition + Aside;
        last.Fetch(taken);
    }

    private async Task UnlockAfter(Tween move)
    {
        await move.Done;
        // By now FirstBox is the box that has just arrived, not the one that was taken.
        await FirstBox.DoUnlockAnim();
    }
}
