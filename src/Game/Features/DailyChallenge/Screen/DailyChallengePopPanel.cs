/*
 * Fills a small invitation according to the type it was opened with and leads to the player's next
 * level. Both buttons end in Leave, which reports the type with click 0 for closing or 1 for the
 * level, and then closes the popup.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Invites the player from the challenge on to his next level.</summary>
[UIInfoConfig(nameof(DailyChallengePopPanel))]
public sealed class DailyChallengePopPanel : AbstractPanel
{
    /// <summary>
    /// These numbers go into reports as the location and into the record of what was shown, and
    /// must stay different from DailyChallengePanel.NoPop (-1).
    /// </summary>
    public const int Finished = 0;
    public const int Left = 1;

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound("Sheet/+LevelBtn/Label")] private readonly MyText btnTxt = null!;
    [Bound] private readonly MyText des = null!;
    [Bound] private readonly Image img = null!;
    [Bound] private readonly Node ef1 = null!, ef2 = null!;
    [Bound] private readonly MyButton levelBtn = null!, close = null!;

    private int type;

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetRoadLevel();

    /// <param name="type"><see cref="Finished"/> or <see cref="Left"/>.</param>
    public static void Open(int type) => UIMgr.S.OpenPanel<DailyChallengePopPanel>(type);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Opened without an argument it counts as Finished; an unknown number leaves the texts
        // empty and the picture hidden.
        type = ListHelper.TryGet(args, 0, Finished);
        (title.Value, des.Value, var picture) = type switch
        {
            Finished => (I18NMgr.GetCurStr(LanguageDefine.dc_op11), I18NMgr.GetCurStr(LanguageDefine.dc_op12), "trophy"),
            Left => (I18NMgr.GetCurStr(LanguageDefine.dc_op13), I18NMgr.GetCurStr(LanguageDefine.dc_op14), "world-map"),
            _ => ("", "", null),
        };
        img.Node.Active = picture != null;
        if (picture != null) img.SpriteName = picture;
        btnTxt.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, Level);
        ef1.Active = ef2.Active = this.GetModel<ItemModel>().CheckTaskDoubleInDuration();
        EventReportMgr.Report(GameReportEvents.daily_challenge_popup, "location", type);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, () => Leave(click: 0));
        OnClick(levelBtn, OnLevelBtn);
    }

    private void OnLevelBtn()
    {
        // The challenge panel isn't closed here but through the level panel's playCallback, so it
        // stays open until that callback runs.
        SelectLevelPanel.Open(Level, whenOpen: start => start.playCallback = UIMgr.S.ClosePanel<DailyChallengePanel>);
        Leave(click: 1);
    }

    private void Leave(int click)
    {
        EventReportMgr.Report(GameReportEvents.daily_challenge_popup_click, new() { ["location"] = type, ["click"] = click });
        CloseSelfPanel("Close", 0);
    }
}
