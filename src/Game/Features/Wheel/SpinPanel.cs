/*
 * Shows the wheel as it last stopped and runs a turn from draw to reward. The free turn, a
 * subscriber's turn and a watched film all end in Spin, which lets SpinSystem draw, books the
 * prize through TakePrize, turns the wheel and then opens the reward panel. The playing flag keeps
 * the buttons quiet from the start of a turn until the wheel stands still. SpinData holds which
 * turns are left and which prize has not been told yet, so the order of its calls matters.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The lucky wheel. The free turn of the day begins by itself; for another one the player watches a film or subscribes.
/// A prize is the player's before the wheel moves, so that nothing is lost when he does not wait for its end.
/// </summary>
[UIInfoConfig(nameof(SpinPanel))]
public sealed class SpinPanel : AbstractPanel
{
    private const int TurnSound = 10;
    private const float TurnSeconds = 3;
    private const float PopSeconds = 0.3f;
    /// <summary>
    /// Whole turns only, 1800 degrees, so they add show without changing where the wheel ends.
    /// </summary>
    private const float FullTurns = 5 * 360;
    private const float ReopenAfter = 0.85f;

    [Bound] private readonly Node spinRoot = null!;
    [Bound] private readonly MyButton spinBtn = null!, subscribeBtn = null!, close = null!;
    [Bound("Wheel/SpinBtn/Content/Label")] private readonly MyText spinTxt = null!;
    [Bound("Wheel/SpinBtn/Content/Icon")] private readonly Image spinBtnImg = null!;

    /// <summary>
    /// True from the start of a turn until the wheel stands still; the spin, close and subscribe
    /// buttons do nothing meanwhile.
    /// </summary>
    private bool playing;

    private static SpinData Data => SaveDataMgr.S.GetData<SpinData>();

    private bool HasSubscriberTurn => this.GetSystem<SpinSystem>().HasSubscribe();

    private SubscribeSystem Subscription => this.GetSystem<SubscribeSystem>();

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var prizes = this.GetModel<SpinModel>().GetSpinConfigs();
        // Pairs items and prizes by their order alone and stops at the shorter list, so the nodes
        // below the root must lie in the order of the table.
        foreach (var (item, prize) in spinRoot.AllBelow<SpinItem>().Zip(prizes)) item.Show(prize);
        // Starts where the last turn ended. Each prize takes 36 degrees and id 1 lies at 0, so id
        // 4 gives (4 - 1) * 36 = 108; this needs ids that count up from 1 around the wheel.
        spinRoot.Rotation = AngleOf(this.GetSystem<SpinSystem>().Shown);
        RefreshSpinBtn(playAni: false);
        if (Data.HasFree()) SpinForFree().Forget();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(spinBtn, OnSpinBtn);
        OnClick(close, OnCloseBtn);
        OnClick(subscribeBtn, OnSubscribeBtn);
        RegisterEvent(EventID.SubscribeRefresh, (_, _) => RefreshSpinBtn(playAni: true));
    }

    private void RefreshSpinBtn(bool playAni)
    {
        // The free turn starts without a press, so the button is hidden while one is there.
        spinBtn.Node.Active = !Data.HasFree();
        subscribeBtn.Node.Active = !Data.HasFree() && Data.HasAds() && Subscription.SubscribeOpen() && !Subscription.isSubscribe;
        spinTxt.SetKeyValue(HasSubscriberTurn ? LanguageDefine.Home_Wheel_Pop_Button1 : LanguageDefine.Home_Wheel_Pop_Button);
        spinBtnImg.SpriteName = HasSubscriberTurn ? "itemicon_subscribe" : "glyph-film";
        if (!playAni || !HasSubscriberTurn) return;
        // No press counts while the button grows; the delay, tied to this panel's node, opens it
        // again as the growth ends.
        spinBtn.Interactable = false;
        TweenHelper.DoScaleFromTo(spinBtn.Node, 0, 1, PopSeconds).SetEase(Ease.OutBack);
        TweenHelper.Delay(PopSeconds, () => spinBtn.Interactable = true, Node);
    }

    private void OnSubscribeBtn()
    {
        if (!playing) Subscription.TryOpenWeekSubscribePanel(WeekSubscribePanel.FromWheel);
    }

    private async Task SpinForFree()
    {
        // Set before the wait and not only in Spin, or a press during that second could start a
        // second turn or close the wheel.
        playing = true;
        await WaitForSeconds(1);
        // The wheel may be opened before its tile has noticed the new day.
        Data.Check();
        this.GetSystem<NotificationSystem>().TrySettingOpenPushPanel(0);
        await Spin(isForAd: false);
    }

    private void OnSpinBtn()
    {
        if (playing) return;
        // A new day began while the player was looking at the wheel.
        if (Data.HasFree()) SpinForFree().Forget();
        else if (HasSubscriberTurn) SpinAsSubscriber();
        else if (Data.HasAds()) SpinForAd();
    }

    private void SpinAsSubscriber()
    {
        Data.SetFreeSpinTime();
        Spin(isForAd: false).Forget();
    }

    private void SpinForAd()
    {
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Wheel_Ad_Spin_Click);
        if (GameAdMgr.S.ShowReward(OnWatched)) EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Wheel_Ad_Spin_Show);
    }

    private void OnWatched(bool isWatched)
    {
        // Asked again because the answer comes after the film, when the turns may have changed; a
        // film that was not watched gives nothing.
        if (!isWatched || !Data.HasAds()) return;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdOhter();
        // Spin draws and books the prize before its first await, so the draw still sees the count
        // of ad turns from before this one.
        Spin(isForAd: true).Forget();
        Data.AddAdsSpinCount();
        GamePanelHelper.ReportEventADByGamePanel(0, WordHelper.GetConfigLanguage(), adType: 1, progress: 0, dc: false);
    }

    private async Task Spin(bool isForAd)
    {
        playing = true;
        AudioHelper.PlaySound(TurnSound);
        var id = this.GetSystem<SpinSystem>().Spin();
        var reward = TakePrize(id, isForAd);
        // For id 4 the target is 1800 + 108 = 1908 degrees, which looks the same as the 108 that
        // the next opening sets.
        await spinRoot.RotateTo(FullTurns + AngleOf(id), TurnSeconds).SetEase(Ease.OutQuad).Done;
        playing = false;
        // The reward panel tells of the prize from here on. Until this line the id stays saved,
        // and SpinSystem.TakeUntold can tell it to a player who left early.
        Data.SetUntoldPrize(0);
        if (reward is { } prize) RewardPanel.Open([prize], TryReopen, OnRewardShown);
    }

    /// <summary>Of the wheel, when that prize lies at its pointer.</summary>
    private static float AngleOf(int id) => (id - 1) * 36;

    private (int Item, int Count)? TakePrize(int id, bool isForAd)
    {
        // An id without a row, such as the -1 of an empty draw, books nothing, and Spin then opens
        // no reward panel.
        if (this.GetModel<SpinModel>().GetSpinItem(id) is not { } prize) return null;
        this.GetModel<ItemModel>().AddItem(prize.itemid, prize.num, isForAd ? ItemReason.SpinForAd : ItemReason.FreeSpin);
        Data.SetFreeSpinTime();
        Data.SetUntoldPrize(id);
        EventReportMgr.S.ReportEventByConfig(
            GameReportEvents.Home_Wheel_Claim, new() { ["Wheel_reward"] = $"{prize.itemid}_{prize.num}", ["Method"] = isForAd ? 2 : 1 });
        return (prize.itemid, prize.num);
    }

    private void OnRewardShown()
    {
        SendEvent(EventID.SpinSuccess);
        this.GetSystem<DailyTaskSystem>().TriggerToShowTaskPopCard(TaskPopScene.SpinWheel);
        CloseSelfPanel();
    }

    /// <summary>Shows the player that there is another turn, unless he has gone elsewhere by then.</summary>
    private static void TryReopen()
    {
        if (!Data.HasAds() && !Data.HasFree()) return;
        // Static and on the shared timer, since this panel may be closed by then; that is also why
        // the system comes from PlayerArchitecture.
        ZendaFramework.Timer.S.Post2Scale(_ =>
        {
            if (UIMgr.S.IsBackHomePanel()) UIMgr.S.OpenPanel<SpinPanel>();
            PlayerArchitecture.S.GetSystem<NotificationSystem>().TryShowPrePanel(1);
        }, ReopenAfter);
    }

    private void OnCloseBtn()
    {
        if (playing) return;
        AudioHelper.PlaySound(2);
        RegisterCloseAction(() => new TryHomepanelGuide().Send());
        CloseSelfPanel("Close", 0);
    }
}
