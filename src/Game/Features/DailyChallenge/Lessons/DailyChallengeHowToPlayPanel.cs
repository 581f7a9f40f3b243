/*
 * Shows the rules and tells the opener when they are closed. Both buttons share OnCloseBtn, while
 * closeCallBack hangs on the closing itself.
 */
using Cardwise.Host;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the daily challenge.</summary>
[UIInfoConfig(nameof(DailyChallengeHowToPlayPanel))]
public sealed class DailyChallengeHowToPlayPanel : AbstractPanel
{
    [Bound] private readonly MyButton close = null!, gotBtn = null!;
    [Bound] private readonly Node inEnglish = null!, madeUp = null!;

    public Action? closeCallBack { get; set; }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        GameAdMgr.S.HideBannerWhileOpen(this);
        inEnglish.Active = WordHelper.GetConfigLanguage() != AllLanguage.English;
        madeUp.Active = ServerSettings.Read().MadeUpPlayers;
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, OnCloseBtn);
        OnClick(gotBtn, OnCloseBtn);
    }

    protected override void OnClose()
    {
        base.OnClose();
        // Run from here and not from the buttons, so that it does not depend on which way the
        // panel was closed.
        closeCallBack?.Invoke();
    }

    private void OnCloseBtn()
    {
        CloseSelfPanel("Close", 0);
        // Follows steps 1 to 4, which GuideDailyChallengePanel reports; reading the rules again
        // reports nothing more.
        DailyGuides.ReportOnce(step: 5);
    }
}
