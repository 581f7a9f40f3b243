using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The application: brings the game from an empty scene to its first screen.</summary>
[TBehaviourSingletonName("[App]/ApplicationMgr")]
public sealed partial class ApplicationMgr : AbstractApplicationMgr<ApplicationMgr>
{
    private const float LogoWait = 3;

    private LogoPanel? logoPanel;

    public void Init() => StartApp().Forget();

    protected override Task InitAppEnvironment()
    {
        Layouts.Types.Add(typeof(ApplicationMgr).Assembly);
        MyButton.ClickSound = AudioHelper.PlaySound;
        return Task.CompletedTask;
    }

    protected override Task InitFramework()
    {
        AppConfig.S.InitAppConfig();
        TableMgr.S.Init();
        ResMgr.S.Init();
        I18NMgr.S.Init();
        ShowLogoPanel();
        return Wait.NextFrame(Node);
    }

    protected override async Task InitThirdSDK()
    {
        await Wait.Until(() => logoPanel != null, LogoWait, Node);
        await Wait.Seconds(0.2f, Node);
        logoPanel?.SetFillValue(0.4f, 0);
        logoPanel?.SetFillValue(0.8f, 0);
        await Wait.Seconds(0.2f, Node);
        await Wait.NextFrame(Node);
    }

    protected override void ShowLogoPanel() => UIMgr.S.OpenTopPanel<LogoPanel>(panel => logoPanel = panel as LogoPanel);

    private void CloseLogoPanel()
    {
        logoPanel?.CloseSelfPanel();
        logoPanel = null;
    }
}
