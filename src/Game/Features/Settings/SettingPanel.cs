/*
 * Connects each button of the settings with its screen or service and shows the app's version.
 * RefreshLogin decides about the save button and its reward badge; it runs on opening and again on
 * FBLoginSuccess, so a login made while the panel is open shows at once. The language screen takes
 * the place of this panel, while saving, feedback and deletion open without closing it here.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The settings as the home screen opens them: sounds, the language, a word to the makers, a fresh start.</summary>
[UIInfoConfig(nameof(SettingPanel))]
public sealed class SettingPanel : AbstractPanel
{
    /// <summary>
    /// DeleteAccountPanel passes the same number, so FeedBackPanel cannot tell the two ways apart.
    /// </summary>
    internal const int FeedBackEntry = 3;
    private const int SaveEntry = 2;
    private const int TapsForMenu = 20;

    [Bound] private readonly MyButton close = null!, lanBtn = null!, feedBackBtn = null!, saveBtn = null!, restoreBtn = null!, deleteBtn = null!;
    [Bound] private readonly MyText versionTxt = null!;
    [Bound] private readonly MyButton debug_Button = null!;

    private int debugCount;
    [Bound] private readonly Node fbReward = null!;
    [Bound("Sheet/Buttons/SaveBtn/FBReward/Content/Label")] private readonly MyText fbRewardNum = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        versionTxt.Value = $"{Device.Version}({GameUtility.GetVersionCode()})";
        RefreshLogin();
        PlayReports.ReportTap(GameReportEvents.settings_icon_click, ("type", 0));
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(lanBtn, () => UIMgr.S.OpenPanel<ChangeLanguagePanel>(_ => CloseSelfPanel("Close", 0)));
        OnClick(feedBackBtn, OnFeedBackBtn);
        OnClick(saveBtn, () => SavePanel.Open(SaveEntry));
        OnClick(restoreBtn, OnRestoreBtn);
        OnClick(deleteBtn, () => UIMgr.S.OpenPanel<DeleteAccountPanel>());
        OnClick(debug_Button, OnDEBUGBtn);
        RegisterEvent(EventID.FBLoginSuccess, (_, _) => RefreshLogin());
    }

    private void RefreshLogin()
    {
        saveBtn.Node.Active = !OutsideServices.Login.IsLoggedIn;
        // Depends on the claim and not on the login: after claiming and logging out, the save
        // button returns without its badge.
        fbReward.Active = !SaveDataMgr.S.GetGameData().claimedFbReward;
        fbRewardNum.Value = "+" + Figures.Write(FaceBookSystem.RewardCoins);
    }

    /// <summary>The way to the cheat menu in a build for players, on the testers' own devices only.</summary>
    private void OnDEBUGBtn()
    {
        // Taps 1 to 19 end at the first test. From the 20th on, each tap runs the other tests too,
        // and the search for an existing UniversalTest keeps a second one from being made.
        if (++debugCount < TapsForMenu || !IAPHandlerController.IsTest() || ABTestBase.Find<UniversalTest>() != null) return;
        // Only release mode with the debug tool off gets past this line; a null AppConfig.S does
        // not match the pattern and ends here too.
        if (AppConfig.S is not { appMode: AppConfig.APP_MODE.ReleaseMode, debugToolMode: AppConfig.DebugTool_MODE.Off }) return;
        ABTestBase.Create<UniversalTest>();
        Log.i("Debug button clicked 20 times");
    }

    private static void OnRestoreBtn()
    {
        GameIAPMgr.S.RestorePurchases();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.restore_purchase_click);
    }

    private static void OnFeedBackBtn()
    {
        FeedBackPanel.Open(FeedBackEntry);
        PlayReports.Report(GameReportEvents.feedback_setting_click,
        [
            ("Level_Num", SaveDataMgr.S.GetData<LevelsData>().GetCurLevel()),
            ("Level_Language", I18NMgr.GetLanCode(WordHelper.GetConfigLanguage())),
        ]);
    }
}
