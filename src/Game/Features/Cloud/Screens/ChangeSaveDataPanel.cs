using ZendaFramework;

namespace MainGame;

/// <summary>Shows two saves side by side and tells which one the player keeps.</summary>
[UIInfoConfig(nameof(ChangeSaveDataPanel))]
public sealed class ChangeSaveDataPanel : AbstractPanel
{
    public const int Closed = -1;
    public const int KeepsLocal = 0;
    public const int TakesCloud = 1;

    [Bound] private readonly ChangeSaveDataItem left = null!, right = null!;
    [Bound] private readonly MyButton close = null!, saveBtn = null!;

    private bool selectOld;
    private bool isCloudReadable;

    public Action<int>? closeCallBack { get; set; }

    /// <param name="local">This device's save.</param>
    /// <param name="cloud">The account's; null when it cannot be opened here.</param>
    /// <param name="callback">Hears <see cref="KeepsLocal"/>, <see cref="TakesCloud"/> or <see cref="Closed"/>.</param>
    public static void Open(ChangeSaveDataPanelData local, ChangeSaveDataPanelData? cloud, Action<int> callback) =>
        UIMgr.S.OpenPanel<ChangeSaveDataPanel>(panel => ((ChangeSaveDataPanel)panel).closeCallBack = callback, local, cloud);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var local = ListHelper.TryGet<ChangeSaveDataPanelData>(args, 0)!;
        left.Show(local);
        var cloud = ListHelper.TryGet<ChangeSaveDataPanelData>(args, 1);
        isCloudReadable = cloud != null;
        if (cloud != null) right.Show(cloud);
        else right.ShowUnreadable();
        // One click on the button below gives up the other save for good.
        RefreshChoose(isOld: !(cloud?.earned > local.earned));
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.data_syn_pop);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(left.Get<MyButton>()!, () => RefreshChoose(isOld: true));
        OnClick(right.Get<MyButton>()!, () => RefreshChoose(isOld: !isCloudReadable));
        OnClick(saveBtn, OnUseBtn);
        OnClick(close, () => Answer(Closed));
    }

    private void RefreshChoose(bool isOld)
    {
        selectOld = isOld;
        left.SetSelect(isOld);
        right.SetSelect(!isOld);
    }

    private void OnUseBtn()
    {
        Answer(selectOld ? KeepsLocal : TakesCloud);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.data_syn_click, new() { ["save_type"] = selectOld ? 1 : 2 });
    }

    private void Answer(int choice)
    {
        CloseSelfPanel("Close", 0);
        closeCallBack?.Invoke(choice);
    }
}
