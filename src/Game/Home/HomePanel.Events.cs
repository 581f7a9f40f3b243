using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Taps, and news from elsewhere.</remarks>
public sealed partial class HomePanel
{
    protected override void AddEvent()
    {
        base.AddEvent();
        Engine.Current.Resized += SetActivityIconScale;
        OnClick(startBtn, OnStartBtn);
        OnClick(settingBtn, OnSettingBtn);
        OnClick(fbBtn, OnFBLoginBtn);
        playerHeadItem.AddListener(OnProfileBtn);

        RegisterEvent(EngineEventID.OnPanelUpdate, HandleOnPanelUpdate);
        RegisterEvent(EventID.SettlePanelClose, HandleOnPanelUpdate);
        RegisterEvent(EventID.CloseHomePanel, (_, _) => arrival.HomeCloseAnim());
        RegisterEvent(EventID.Pool_Gamepanel_Add, (_, _) => LeaveShop());
        RegisterEvent<TryHomepanelGuide>(news => AfterHomeAnim(news.IsFirst));
        RegisterEvent(EventID.FBLoginSuccess, (_, _) => RefreshFB());
        RegisterEvent(EventID.RefreshProfile, (_, _) => RefreshProfile());
        RegisterEvent(EventID.OnApplicationContinue, (_, _) =>
        {
            calm = 0;
            ReminderCardPanel.ShowWhenCalm(this).Forget();
        });
        RegisterEvent(EventID.RefreshBg, (_, _) => RefreshAll());
        RegisterEvent<ItemNumChange>(OnItemNumChange);
        RegisterEvent(EventID.LevelPass, OnLevelPass);
        RegisterEvent(EventID.ChangeConfigLanguage, OnChangeConfigLanguage);
        RegisterEvent(EngineEventID.OnLanguageChange, (_, _) =>
        {
            StartBtn.RefreshStartBtn();
            Sequential();
        });
    }

    /// <summary>Each word language has its own level, and with it its land and its features.</summary>
    private void OnChangeConfigLanguage(int key, object?[] args)
    {
        SaveDataMgr.S.GetData<LandData>().SetCurBg(this.GetSystem<LandSystem>().GetCurBgIdByCurLevel());
        RefreshAll();
        Sequential();
    }

    /// <summary>A large screen has closed. If that was the last one, the player is back.</summary>
    private void HandleOnPanelUpdate(int key, object?[] args)
    {
        if (!UIMgr.S.IsBackHomePanel()) return;
        GameAdMgr.S.HideBanner();
        HomeRefreshAnim();
    }

    private void OnItemNumChange(ItemNumChange change)
    {
        if (change is { Item: ItemId.DoubleReward, Now: >= 1 }) StartBtn.RefreshStartBtn();
    }

    private void OnLevelPass(int key, object?[] args)
    {
        StartBtn.RefreshStartBtn();
        FeatureCheck();
    }

    private void OnStartBtn()
    {
        if (noTouch) arrival.LetLevelFollow();
        // The question comes by itself, and would wait below the level with figures of before it.
        else if (!CloudSession.IsChoosing) OpenNextLevel();
    }

    internal void OpenNextLevel()
    {
        SelectLevelPanel.Open(CurLevel);
        AudioHelper.PlaySound(1);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Level_Button_Click);
        GlobalVar.CurHandId = 2;
        SendEvent(EventID.HandGuideRefresh);
    }

    private void OnSettingBtn()
    {
        if (!noTouch) UIMgr.S.OpenPanel<SettingPanel>();
    }

    private void OnFBLoginBtn()
    {
        if (!noTouch) SavePanel.Open(1);
    }

    /// <summary>Without an id from the server there is no profile to show; it is asked for again.</summary>
    private void OnProfileBtn()
    {
        if (!ApplicationMgr.HasServerId)
        {
            ApplicationMgr.S.TrySetUid();
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des1)).Send();
            return;
        }
        if (ProfileHelper.TryShowSelectHeadOrName(1)) return;
        if (homeWithSwitchPanel == null) UIMgr.S.OpenPanel<ProfilePanel>();
        else homeWithSwitchPanel.SetSwitch(HomeTab.Profile);
    }
}
