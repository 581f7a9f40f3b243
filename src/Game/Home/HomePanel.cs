using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The home screen. It stays open below everything else.</summary>
[UIInfoConfig(nameof(HomePanel), isPermanent: true)]
public sealed partial class HomePanel : AbstractPanel
{
    [Bound] private readonly LandGround bg = null!;
    [Bound] private readonly MyButton startBtn = null!;
    [Bound] private readonly MyText startBtnTxt = null!;

    /// <summary>The player went straight into a level when the game started.</summary>
    public bool isOpenGamePanel { get; set; }

    private static int CurLevel => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        RefreshAll();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        startBtn.AddListener(OnStartBtn);
        RegisterEvent(EventID.LevelPass, (_, _) => RefreshAll());
        RegisterEvent(EventID.SettlePanelClose, (_, _) => UIMgr.S.ClosePanel<GamePanel>());
    }

    private void RefreshAll()
    {
        bg.Land = this.GetSystem<LandSystem>().GetCurBg();
        startBtnTxt.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, CurLevel);
    }

    private void OnStartBtn()
    {
        AudioHelper.PlaySound(1);
        UIMgr.S.OpenPanel<SelectLevelPanel>(CurLevel);
    }
}
