/*
 * Leads the player over two pages, first and sec, and erases the progress only from the second one
 * and only with acceptBtn ticked. Confirming replaces the page with the loading view, gives unsent
 * news some time to reach the server, then erases and restarts the app. If erasing fails with a
 * file, access or database error, the player reads a message, the panel closes and no restart
 * follows.
 */
using System.Data.Common;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Deletes the player's progress on this device, after two questions and a ticked box. The game then starts as on its first day.</summary>
[UIInfoConfig(nameof(DeleteAccountPanel))]
public sealed class DeleteAccountPanel : AbstractPanel
{
    /// <summary>
    /// The loading view stays at least this many seconds, even when the sending is done at once.
    /// </summary>
    private const float DeleteSeconds = 2;
    /// <summary>
    /// Counted after DeleteSeconds, so erasing begins about 7 seconds after the tap at the latest.
    /// </summary>
    private const float SendingAtMost = 5;

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly Node first = null!, sec = null!, loading = null!;
    [Bound("Sheet/First/Warning")] private readonly MyText warning = null!;
    [Bound("Sheet/First/Links")] private readonly MyText help = null!;
    [Bound] private readonly MeshTextClick links = null!;
    [Bound] private readonly MyButton close = null!, keepBtn = null!, deleteBtn = null!, secKeepBtn = null!, continueBtn = null!;
    [Bound] private readonly Toggle acceptBtn = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // The account goes also when its player has been logged out.
        if (MirthNetHelper.remoteUrl == "" && AccountFile.Read() != null) warning.SetKeyValue(LanguageDefine.delete_account_content1_local);
        else ConsoleWithAccount().Forget();
        // Without a server nobody would read what the player tells.
        if (MirthNetHelper.remoteUrl == "") help.SetKeyValue(LanguageDefine.delete_account_content_local);
        // Changed reports later taps only, so the button's first colour has to be set here.
        ShowAccepted(acceptBtn.IsOn);
        ShowPage(isSecond: false);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        links.SetLinkClick(OnLinkClick);
        acceptBtn.Changed += ShowAccepted;
        OnClick(close, OnBackBtn);
        OnClick(keepBtn, Leave);
        OnClick(deleteBtn, () => ShowPage(isSecond: true));
        OnClick(secKeepBtn, Leave);
        OnClick(continueBtn, OnContinueBtn);
    }

    private void ShowPage(bool isSecond)
    {
        first.Active = !isSecond;
        sec.Active = isSecond;
        title.SetKeyValue(isSecond ? LanguageDefine.delete_account_title2 : LanguageDefine.delete_account_title1);
    }

    /// <summary>
    /// Grey is only a look: the button still takes the tap, and OnContinueBtn answers it with a
    /// toast.
    /// </summary>
    private void ShowAccepted(bool isAccepted) => continueBtn.SetColor(isAccepted ? "red" : "grey");

    private void OnBackBtn()
    {
        // Which page is shown is kept nowhere else than in sec.Active.
        if (sec.Active) ShowPage(isSecond: false);
        else Leave();
    }

    private void Leave() => CloseSelfPanel("Close", 0);

    private void OnLinkClick(string id)
    {
        switch (id)
        {
            case "shop":
                UIMgr.S.OpenPanel<ShopPanel>();
                UIMgr.S.ClosePanel<SettingPanel>();
                CloseSelfPanel();
                break;
            case "feedback":
                FeedBackPanel.Open(SettingPanel.FeedBackEntry);
                CloseSelfPanel();
                break;
        }
    }

    private void OnContinueBtn()
    {
        if (!acceptBtn.IsOn)
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.delete_account_toast1)).Send();
            return;
        }
        // Hides the buttons that could go back or start a second deletion while this one waits.
        sec.Active = close.Node.Active = false;
        loading.Active = true;
        SendAndDelete().Forget();
    }

    /// <summary>An account is a comfort once it has all that was earned here.</summary>
    private async Task ConsoleWithAccount()
    {
        await FaceBookSystem.SendNews();
        // The panel may have been closed during the await, hence IsAlive. With news still unsent,
        // or with another verdict, the warning keeps the text it has.
        if (IsAlive && CloudSession.Current is { HasNews: false, Verdict: TwoSaves.Verdict.Upload or TwoSaves.Verdict.Restore })
            warning.SetKeyValue(LanguageDefine.delete_account_content1_server);
    }

    /// <summary>The account on the server stays, and with it what was earned a minute ago.</summary>
    private async Task SendAndDelete()
    {
        // Not awaited, so that it runs beside the fixed delay: sending that takes 1 second leads
        // to erasing after 2, sending that takes 4 after 4. A failed sending counts as completed
        // and does not stop the deletion.
        var sending = FaceBookSystem.SendNews();
        await Wait.Seconds(DeleteSeconds);
        await Wait.Until(() => sending.IsCompleted, SendingAtMost);
        DeleteAll();
    }

    private void DeleteAll()
    {
        try
        {
            ProgressEraser.EraseAll();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or DbException)
        {
            Log.e("delete progress: " + exception.Message);
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.delete_account_failed)).Send();
            // The tap was seconds ago, so the panel may be gone; the message above does not depend
            // on it.
            if (IsAlive) Leave();
            return;
        }
        AppRestartTool.ResartApp();
    }
}
