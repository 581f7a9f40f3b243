using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The race's bar on the home screen. What it shows lags behind the record until the player has come home and seen his
/// points fly in.
/// </summary>
public sealed partial class HomePanel_TopTask : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound] private readonly Node root = null!;
    [Bound] private readonly MyButton rootClick = null!, leftIcon = null!, transRewardBox = null!;

    private HomePanel home = null!;
    private TopTaskGauge gauge = null!;
    private int shownStage;
    private int shownProgress;

    private static TopTaskData Race => SaveDataMgr.S.GetData<TopTaskData>();

    private TopTaskModel Model => this.GetModel<TopTaskModel>();

    private TopTaskRewardConfigClass ShownRow => Model.GetRewardConfig(shownStage) ?? Model.GetCurRewardConfig();

    public void Init(HomePanel panel)
    {
        home = panel;
        PageBinding.Bind(this);
        gauge = new TopTaskGauge(root);
        AddEvent();
        ShowRace();
    }

    public void Release()
    {
        events.UnRegisterAll();
        rootClick.ClearClicked();
        leftIcon.ClearClicked();
        transRewardBox.PressAction = null;
        StopSubmission();
    }

    /// <summary>Goes when the race is complete and the player has seen that.</summary>
    public void CheckCompletedShowing()
    {
        if (Model.HasCompletedCur() && !NeedOpenReward()) root.Active = false;
    }

    /// <summary>Stages are reached that the bar has yet to pass.</summary>
    public bool NeedOpenReward() => shownStage != Race.Stage;

    public bool HasProgress() => NeedOpenReward() || Model.GetProgress().Progress != shownProgress;

    public Node GetLeftIconRoot() => leftIcon.Node;

    /// <summary>Shows the race as it stands, for its lesson.</summary>
    /// <param name="gray">The bar pops into view first.</param>
    public void ShowLock(bool gray, Action onComplete)
    {
        StopSubmission();
        RefreshData();
        Refresh();
        if (!gray)
        {
            onComplete();
            return;
        }
        root.Active = true;
        root.Scale = new(0);
        new Sequence().Append(root.ScaleTo(1.5f, 0.25f)).Append(root.ScaleTo(1, 0.5f).SetEase(Ease.OutBounce)).AppendCall(onComplete).BindTo(Node);
    }

    private void AddEvent()
    {
        rootClick.Clicked += () => Tapped(OnBtnRootClick);
        leftIcon.Clicked += () => Tapped(OnBtnLeftIconClick);
        transRewardBox.PressAction = () => Tapped(() => gauge.Goal.ShowRewardTip(hangsBelow: true));
        events.Register<TopTaskCollectionsChange>(OnTopTaskCollectionsChange);
        events.Register(EventID.TopTaskModeChange, OnTopTaskModeChange);
        events.Register(EventID.ChangeConfigLanguage, OnChangeConfigLanguage);
    }

    private void OnTopTaskModeChange(int key, object?[] args)
    {
        ShowRace();
        // The old race may have paid its last stages just now.
        ShowGain(ItemId.Coin);
    }

    /// <summary>Each word language has its own level, so the race may have come or gone with it.</summary>
    private void OnChangeConfigLanguage(int key, object?[] args)
    {
        Model.CheckTopTaskState();
        ShowRace();
    }

    private void ShowRace()
    {
        StopSubmission();
        RefreshData();
        Refresh();
        CheckCompletedShowing();
    }

    /// <summary>Catches up with the record at once. Stages that go unseen are paid all the same.</summary>
    private void RefreshData()
    {
        TakePayment();
        foreach (var (item, _) in unseen.Values.SelectMany(rewards => rewards)) ShowGain(item);
        Model.TellLater(unseen.Values);
        unseen.Clear();
        (submitCollections, multiple) = (0, 1);
        (shownStage, shownProgress) = (Race.Stage, Model.GetProgress().Progress);
    }

    private void Refresh()
    {
        root.Active = Model.IsUnlock() && SaveDataMgr.S.GetData<GuideData>().IsComplete(GuideTopTaskPanel.Name);
        if (!root.Active) return;
        TopTaskLooks.ShowMode(Node);
        ShowProgress(shownProgress);
        gauge.Goal.Show(ShownRow);
        gauge.StartCountdown(Node);
    }

    private void ShowProgress(int progress) => gauge.ShowProgress(shownProgress = progress, ShownRow.target);

    /// <summary>The counters of the home screen follow an item only when they are told to.</summary>
    private static void ShowGain(int item) => new ItemNumChangeEffect(item).Send();

    private void Tapped(Action answer)
    {
        if (home.noTouch) return;
        AudioHelper.PlaySound(1);
        answer();
    }

    private void OnBtnRootClick()
    {
        TopTaskSystem.Report(GameReportEvents.top_task_icon, ShownRow);
        if (Switches.IsTopTask2) UIMgr.S.OpenPanel<TopTask2Panel>();
        else UIMgr.S.OpenPanel<TopTaskPanel>();
    }

    private void OnBtnLeftIconClick() =>
        TaskBubblePanel.Open(leftIcon.Node.Position, TopTaskLooks.Icon, TopTaskLooks.GetGoal(ShownRow.target));
}
