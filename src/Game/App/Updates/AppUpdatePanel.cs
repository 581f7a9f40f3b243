using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Offers a newer version, above every other panel. Its buttons act as soon as they are touched.
/// Nothing opens it at present.
/// </summary>
[UIInfoConfig(nameof(AppUpdatePanel))]
public sealed class AppUpdatePanel : AbstractPanel
{
    private const int AboveAll = 10000;

    [Bound] private readonly MyButton cancelBtn = null!;
    [Bound] private readonly MyButton allow = null!;

    protected override void OnUIInit()
    {
        base.OnUIInit();
        cancelBtn.AddDownListener(CloseSelfPanel);
        allow.AddDownListener(() =>
        {
            CloseSelfPanel();
            Report("AppUpdate_Click");
            Device.OpenAddress(Settings.Section<UpdateSettings>("updates").StoreAddress);
        });
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        ForceSetSortingOrder(maxSortingOrder + AboveAll);
        ApplicationMgr.S.isCheckAppUpdate = true;
        Report("AppUpdate_Open");
    }

    protected override void OnClose() => LetLessonsGoOn(ApplicationMgr.S).Forget();

    /// <summary>A frame later, or the press that closed the panel would end a lesson too.</summary>
    private static async Task LetLessonsGoOn(ApplicationMgr application)
    {
        await Wait.NextFrame(application.Node);
        application.isCheckAppUpdate = false;
    }

    private static void Report(string name) => EventReportMgr.S.ReportEvent(name, EventPlatform.Firebase, false);
}
