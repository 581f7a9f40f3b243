/*
 * Offers the race with its number of levels and its coin pool, and either closes or tries to join.
 * Only a successful StartParticipation leads on to the gathering screen, which reads the bots of
 * the run as soon as it opens.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Says what the island race asks and gives, and begins a run.</summary>
[UIInfoConfig(nameof(IslandRushStartPanel))]
public sealed class IslandRushStartPanel : IslandRushScreen
{
    [Bound] private readonly MyText txtDesc = null!;

    [field: Bound("Sheet/StartBtn")] public MyButton StartBtn { get; } = null!;

    [field: Bound("Sheet/Close")] public MyButton CloseBtn { get; } = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        txtDesc.Value = I18NMgr.GetCurStr(LanguageDefine.island_rush_text1, Model.GetDefaultRequiredLevels(), Figures.Write(Model.GetTotalCoinPool()));
    }

    protected override void AddEvent()
    {
        OnClick(StartBtn, OnStartBtn);
        OnClick(CloseBtn, CloseSelfPanel);
    }

    private void OnStartBtn()
    {
        // Reported before the attempt, so a refused start is counted too.
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.island_rush_start);
        if (!Race.StartParticipation())
        {
            // The panel stays open after a refusal, and the player can try again or close it.
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.island_rush_refused)).Send();
            return;
        }
        CloseSelfPanel();
        UIMgr.S.OpenPanel<IslandRushFindPlayersPanel>();
    }
}
