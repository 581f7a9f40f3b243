/*
 * Opens one panel through the game's own code, so that it can be looked at with the words the game
 * holds for it. The state is looked up in a table of actions whose keys are also the list of
 * states, so that a new entry needs no other change. Build lays the land beneath, initialises the
 * resources and only then runs the action.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>Panels as the game opens them, with the code behind them and arguments as they come.</summary>
public sealed class PanelsScene : Scene
{
    /// <summary>
    /// The entries are lambdas, so no text is fetched and no panel opened until Build calls one.
    /// The table itself is filled earlier, when States asks for its keys.
    /// </summary>
    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["toast"] = () => Toast(Words(LanguageDefine.toast_full_tray)),
        ["toast-long"] = () => Toast(Words(LanguageDefine.Save_Failed)),
        ["toast-account"] = () => Toast(Words(LanguageDefine.account_unreached)),
        ["toast-path"] = () => Toast(Words(LanguageDefine.Save_Damaged, "/home/marina/.local/share/Cardwise/cache/damaged")),
        ["toast-icon"] = () => Toast(Words(LanguageDefine.DailyChallenge_toast), "ic_duanwang"),
        ["tip"] = () => GameTipPanel.Open(new(300, 600), TipWords, distance: 48),
        ["tip-above"] = () => GameTipPanel.Open(new(-420, -300), TipWords, isAbove: true, distance: 48),
        ["tip-button"] = () => GameTipWithBtnPanel.Open(new(0, 0), TipWords, distance: 48),
        ["confirm"] = () => PublicConfirmDialogPanel.Open(Words(LanguageDefine.deep_dive_cconfirm_title), Words(LanguageDefine.deep_dive_cconfirm_text)),
        ["confirm-2"] = () => PublicConfirmDialog2Panel.Open(Words(LanguageDefine.deep_dive_cconfirm_title), Words(LanguageDefine.deep_dive_cconfirm_text)),
        ["offer"] = () => PublicConfirmDialog3Panel.Open(
            Words(LanguageDefine.Subscribe_BtnDes2), Words(LanguageDefine.Subscribe_FrameDes), Words(LanguageDefine.Subscribe_BtnDes2)),
        ["message"] = () => PublicMessagePanel.Open(
            "Enable Notification?", "Please enable notifications in your device settings. You’ll be redirected shortly.", _ => { }),
        ["message-icon"] = () => PublicMessageIconPanel.Open(Words(LanguageDefine.dc_op7), Words(LanguageDefine.dc_op8, 100), "offline"),
        ["countdown"] = () => PublicDialogPanel.Open(
            Words(LanguageDefine.DailyChallenge_Guide5), Words(LanguageDefine.DailyChallenge_Guide4), () => 1500, () => { }),
        ["ad-waiting"] = () => Open<AdWaitingPanel>(),
        ["feedback"] = () => FeedBackPanel.Open(3),
        ["hot-fix"] = () => Open<ForceHotFixPanel>(),
        ["update"] = () => Open<AppUpdatePanel>(),
        ["new-card"] = () => NewSpecialCardPanel.Open((int)CardType.Silver),
        ["how-to-play"] = () => Open<HowToPlayPanel>(),
        ["how-to-play-2"] = () => OpenPage(1),
        ["how-to-play-3"] = () => OpenPage(2),
    };

    /// <summary>
    /// A property and not a field, so that the text is fetched when a tip opens and not when the
    /// class is initialised.
    /// </summary>
    private static string TipWords => Words(LanguageDefine.Game_Star_Tip, 500);

    public override string About => "panels opened by code";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    public override float Seconds => 1.2f;

    public override void Build(Node root, LookOptions options)
    {
        AddLand(root);
        ResMgr.S.Init();
        // An empty state falls back on the first key, and a name that is not in the table throws.
        Panels[options.State.Length > 0 ? options.State : States[0]]();
    }

    /// <summary>
    /// Texts may hold a line break as two characters, a backslash and an n; here the pair becomes
    /// one true line break.
    /// </summary>
    private static string Words(LanguageDefine key, params object?[] values) => I18NMgr.GetCurStr(key, values).Replace("\\n", "\n");

    private static void Open<T>(params object?[] args) where T : AbstractPanel => UIMgr.S.OpenPanel<T>(args);

    /// <summary>
    /// The index counts the presses on the next button: 1 leads to the second page, 2 to the third.
    /// The presses wait for the open action, as the button is looked for inside the panel.
    /// </summary>
    private static void OpenPage(int index) => UIMgr.S.OpenPanel<HowToPlayPanel>(panel => panel.RegisterOpenAction(() =>
    {
        for (var i = 0; i < index; i++) panel.Node.Find("Sheet/NextBtn")!.Get<MyButton>()!.Click();
    }));

    /// <summary>
    /// The message is sent from the panel's open action, so that the panel is there before the
    /// words are.
    /// </summary>
    private static void Toast(string words, string icon = "") =>
        UIMgr.S.OpenTopPanel<DialogPanel>(panel => panel.RegisterOpenAction(() => new DialogTxt(words, 0f, icon).Send()));
}
