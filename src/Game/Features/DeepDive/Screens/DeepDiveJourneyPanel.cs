/*
 * Lets the player walk his path: opening builds it from the group's nodes, and each tap is judged
 * against the stage that the system holds. A pearl claim changes the system at once, and the view
 * then catches up step by step while isShowingClaim holds further taps back. A purchase instead
 * comes back through events, which mark the claimed shells and open the next lock.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The player's own path, on which he opens one shell after the other.</summary>
[UIInfoConfig(nameof(DeepDiveJourneyPanel))]
public sealed class DeepDiveJourneyPanel : DiveScreen
{
    private const float FlashSeconds = 0.25f;

    [Bound("SafeArea/Center/+scollContnet/++transBg")] private readonly DiveSea sea = null!;
    [Bound("SafeArea/Center/Box/+transTime/Label")] private readonly MyText txtTime = null!;
    [Bound("SafeArea/Center/Box/++transPearl")] private readonly Node pearlBox = null!;
    [Bound("SafeArea/Hand")] private readonly PointingHand hand = null!;

    private Tween? flash;

    /// <summary>The path has not yet caught up with the last claim.</summary>
    private bool isShowingClaim;

    /// <summary>
    /// Begins the next week without the question and the finish report that come with leaving, and
    /// does not redraw the path.
    /// </summary>
    public void ForceEndThisPeriod() => Journey.ManualRefresh();

    public void AdvanceStage() => Journey.AdvanceStage();

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        if (Journey.GetNextPaymentNode() is { } offer) OfferPanel.Report(GameReportEvents.bundle_pop, offer.ShopId, openPos);
        var nodes = Journey.GetCurrentGroupNodes();
        var grandPrize = nodes.Count > 0 ? nodes[^1] : null;
        // The last node becomes the wreck, not a shell. Of six nodes, 0 to 4 are shells and the
        // wreck's index is 5, so a tapped index fits the node list unchanged.
        Path.Build([.. nodes.SkipLast(1)], grandPrize, OnNodeTap);
        Path.Show(Journey.GetStage());
        Path.ScrollTo(Journey.GetStage());
        ShowGrandPrize(grandPrize);
        ShowPearls();
        TweenHelper.AddTimer(-1, 1, () => txtTime.Value = Journey.GetEndTimeFormatted().Text, Node);
        sea.ReleaseFish();
        TryExplain();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        // Success only marks what is claimed; the next lock waits for the reward's own event. Both
        // read the stage when they arrive.
        RegisterEvent(EventID.OnIAPPurchaseSuccess, (_, _) => Path.ShowClaimedBefore(Journey.GetStage()));
        RegisterEvent(EventID.OnIapRewardReceive, (_, _) => Path.Unlock(Journey.GetStage()));
    }

    protected override void OnFrame()
    {
        if (Path is { IsDragged: true }) hand.Target = null;
    }

    protected override void AskForNewWeek(string title, string words, Action<bool> answer) => PublicConfirmDialog2Panel.Open(title, words, answer);

    private void TryExplain()
    {
        var record = this.GetModel<DeepDiveJourneyModel>().GetData();
        if (record.HasViewedDeepDiveGuide) return;
        // Noted before the rules open, so they are not opened by themselves a second time.
        record.SetHasViewedDeepDiveGuide(true);
        UIMgr.S.OpenPanel<DeepDiveJourneyHowToPlayPanel>(_ =>
        {
            // Checked again because the callback runs later, when the screen may be gone or a
            // shell already claimed.
            if (!IsAlive || Journey.GetStage() > 0 || Path.Shells is not [var first, ..]) return;
            first.TryToUnlock();
            hand.Target = first.Button.HandSpot;
        });
    }

    private void OnNodeTap(int index, DDJLockBtn button)
    {
        if (index < Path.Shells.Count) hand.Target = null;
        // After a claim the system is ahead of the view: with shell 2 just claimed, the stage is 3
        // although that shell still looks locked. After the wreck the stage is 0 again while all
        // shells look claimed. Without the flag a tap could claim a node too early.
        if (isShowingClaim || index < Journey.GetStage()) return;
        var node = Journey.GetCurrentGroupNodes()[index];
        if (index > Journey.GetStage()) ShowLocked(button);
        else if (node.IsPaid) Buy(node);
        else if (Journey.TryClaim(node)) ShowClaim(index, node).Forget();
        else ShowLackOfPearls();
    }

    private static void ShowLocked(DDJLockBtn button)
    {
        button.PlayLockingAnim();
        GameTipPanel.Open(button.Node.Position, I18NMgr.GetCurStr(LanguageDefine.deep_dive_toast_2), distance: button.Node.Height / 2);
    }

    /// <summary>The system moves the path on when the purchase arrives, which may be long after this screen.</summary>
    private void Buy(DDJMainClass node)
    {
        OfferPanel.Report(GameReportEvents.bundle_icon_purchase, node.ShopId, openPos);
        GameIAPMgr.S.Buy(node.ShopId);
    }

    /// <summary>
    /// Counts on from the claimed index, not from GetStage, which is back at 0 after the wreck.
    /// With five shells, claiming the wreck at 5 passes 6, and that marks the wreck itself as
    /// claimed.
    /// </summary>
    private async Task ShowClaim(int index, DDJMainClass node)
    {
        isShowingClaim = true;
        try
        {
            ShowPearls();
            Path.ShowClaimedBefore(index + 1);
            RewardPanel.Open(node.Rewards, close: null);
            await Wait.Until(() => !UIMgr.S.IsOpenOrLoading<RewardPanel>(), Node);
            // A claimed shell opens the next node, while the wreck sends the path back to its
            // start.
            if (index < Path.Shells.Count) Path.Unlock(index + 1);
            else await Path.StartOver();
        }
        finally
        {
            // Runs even when a wait fails, or taps on the path would stay blocked.
            isShowingClaim = false;
        }
    }

    private void ShowLackOfPearls()
    {
        // Below the pearl, where the tip hides neither the grand prize nor the way out.
        var place = pearlBox.Position with { X = pearlBox.Position.X - (pearlBox.Width - pearlBox.Height) / 2 };
        // Levels bring no more pearls then.
        if (Journey.IsActiveButPeriodEnded()) GameTipPanel.Open(place, I18NMgr.GetCurStr(LanguageDefine.deep_dive_cconfirm_title), distance: pearlBox.Height / 2);
        else GameTipWithBtnPanel.Open(place, I18NMgr.GetCurStr(LanguageDefine.deep_dive_toast_1), distance: pearlBox.Height / 2, onClose: OnTipAnswer);
        // A tap during a flash must stop the old one and restore white, or the new flash would
        // start from a reddish tint and return to it. Four passes go to red and back twice, ending
        // on white.
        flash?.Kill();
        PearlText.Tint = Color.White;
        flash = PearlText.TintTo(Styles.Color("#FF0000"), FlashSeconds).SetLoops(4, LoopKind.Yoyo);
    }

    private void OnTipAnswer(bool wantsToPlay)
    {
        if (!wantsToPlay) return;
        UIMgr.S.FindPanel<HomePanel>()?.ForceOpenLevelPanel(goesToLevel =>
        {
            // The path stays open unless the player really goes on to the level.
            if (goesToLevel) UIMgr.S.ClosePanel<DeepDiveJourneyPanel>();
        });
    }
}
