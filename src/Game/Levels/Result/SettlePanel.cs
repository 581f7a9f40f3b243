using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The screen after a won level: a book that it unlocked, the lost words that it found, and then its result.</summary>
[UIInfoConfig(nameof(SettlePanel))]
public sealed class SettlePanel : AbstractPanel
{
    private const float RayAlpha = 0.62f;
    private const float RayTurnSeconds = 90;

    [Bound] private readonly Image rays = null!, glow = null!;
    [Bound] private readonly SettlePanel_Fire fires = null!;
    [Bound] private readonly NewBookStep unlockBook = null!;
    [Bound] private readonly LostWordsStep findLostWords = null!;
    [Bound] private readonly ResultSummary settleBase = null!;
    [Bound] private readonly MyButton skip = null!, continueBtn = null!, dicBtn = null!, replayBtn = null!;

    private SettlePanelData data = null!;

    public static void Open(SettlePanelData result, Action<AbstractPanel>? whenOpen = null) => UIMgr.S.OpenPanel<SettlePanel>(whenOpen, result);

    protected override bool HearsAtOnce => true;

    /// <summary>The level had a bonus goal, reached or not.</summary>
    public bool HasBonus() => data.bonusType > 0;

    protected override void OnPanelOpen(object?[]? args)
    {
        data = ListHelper.TryGet<SettlePanelData>(args, 0) ?? throw new ArgumentException("The result screen needs a result.", nameof(args));
        rays.Alpha = glow.Alpha = 0;
        rays.FadeTo(RayAlpha, 0.9f);
        rays.Node.RotateTo(-360, RayTurnSeconds).SetEase(Ease.Linear).SetLoops(-1);
        SendEvent(EventID.Pool_Settlepanel_Add);
        ShowSteps().Forget();
        CoverAll().Forget();
    }

    protected override void AddEvent()
    {
        settleBase.StarLanded += Glow;
        OnClick(skip, settleBase.Skip);
        OnClick(continueBtn, OnContinueBtn);
        OnClick(dicBtn, () => DictionaryPanel.Open(data.submitWords.ToList()));
        OnClick(replayBtn, OnReplayBtn);
    }

    protected override void OnClose() => SendEvent(EventID.Pool_Settlepanel_Remove);

    /// <summary>A step that fails gives way to the next one.</summary>
    private async Task ShowSteps()
    {
        var shelf = this.GetModel<BookShelfModel>();
        if (shelf.GetConfig(shelf.unlockBookId) is { } book)
        {
            shelf.unlockBookId = 0;
            await TryShow(unlockBook.Node, () => unlockBook.OpenUnlockBook(book));
        }
        if (data.lostWords.Count > 0) await TryShow(findLostWords.Node, () => findLostWords.OpenFindLostWords(data.lostWords));

        this.GetSystem<DailyTaskSystem>().TriggerToShowTaskPopCard(data.dcData != null ? TaskPopScene.DailyResult : TaskPopScene.LevelResult);
        if (data.dcData == null) this.GetSystem<HotFixSystem>().AskForRestart().Forget();
        if (data.star == LevelStars.All) fires.StartSpawning();
        skip.Node.Active = true;
        await TryShow(settleBase.Node, () => settleBase.OpenSettleBase(data, CanReplay()), staysOpen: true);
        skip.Node.Active = false;
    }

    private static async Task TryShow(Node step, Func<Task> show, bool staysOpen = false)
    {
        step.Active = true;
        try
        {
            await show();
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            HostLog.Error($"The step {step.Name} of the result failed.", problem);
        }
        step.Active = staysOpen;
    }

    private bool CanReplay() => data.dcData == null
        && SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() > TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("settle_restartBtn_Level");

    /// <summary>The land lights up with every star.</summary>
    private void Glow()
    {
        glow.Node.KillTweens();
        glow.Alpha = 0.9f;
        glow.FadeTo(0.25f, 0.8f);
    }

    private void OnContinueBtn()
    {
        LeaveLevel();
        CloseSelfPanel();
        if (data.dcData != null)
        {
            new TriggerHomePanel_dc(0).Send();
            return;
        }
        // The map of a race opens first, so that the home screen waits for it.
        this.GetSystem<IslandRushSystem>().SettleLevel(data.joinIslandRush, data.star);
        EnumEventSystem.S.Send(EventID.SettlePanelClose);
    }

    /// <summary>The won level waits until this screen has covered it, but a quick player does not.</summary>
    private static void LeaveLevel() => UIMgr.S.ClosePanel<GamePanel>();

    private void OnReplayBtn()
    {
        LeaveLevel();
        if (data.joinIslandRush) this.GetSystem<IslandRushSystem>().SettleReplay();
        var config = this.GetSystem<LevelSystem>().GetLevelConfig(data.level);
        // The win that he wants to better has counted, but he wants the same deal.
        config.wins--;
        GameUIHelper.OpenGamePanel(config, callBack: CloseWhenCovered);
    }
}
