/*
 * Offers a new start for coins or for a film. Open hands the level's info to OnPanelOpen, which
 * builds the LevelRestart that sets the price, takes the payment and begins the level. Both
 * buttons go through Warns first: if something would be lost, RestartScoutPanel opens and carries
 * the choice on from there. The GameRestart event closes this popup, whichever popup began the new
 * start.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Offers to begin a level anew where that has its price.</summary>
[UIInfoConfig(nameof(RestartGamePanel))]
public sealed class RestartGamePanel : AbstractPanel
{
    /// <summary>
    /// The same numbers as FilmClick and CoinClick in RestartScoutPanel, which go to the same
    /// report; change them together.
    /// </summary>
    private const int FilmPosition = 3;
    private const int CoinPosition = 4;

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyButton reStartWildBtn = null!, reStartBtn = null!, returnBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private LevelModel.LevelRestartInfo info = null!;
    private LevelRestart restart = null!;

    public static void Open(LevelModel.LevelRestartInfo info) => UIMgr.S.OpenPanel<RestartGamePanel>(info);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Nothing stands in for missing info, so the code below needs no null checks.
        info = ListHelper.TryGet<LevelModel.LevelRestartInfo>(args, 0) ?? LevelModel.LevelRestartInfo.Nothing;
        restart = new LevelRestart(this, info);
        title.Value = restart.Title;
        var button = reStartBtn.Node.Get<RestartButton>()!;
        button.Show(restart.Cost);
        button.SetLabel(info.gamePlayType);
        reStartWildBtn.Node.Active = restart.OffersWildCard;
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(reStartBtn, () => OnReStartBtn().Forget());
        OnClick(reStartWildBtn, OnReStartWildBtn);
        // The lambda reads the field at the tap, and so uses the LevelRestart of the latest
        // opening.
        OnClick(returnBtn, () => restart.BackToLevel());
        OnClick(closeBtn, Leave);
        RegisterEvent(EventID.GameRestart, (_, _) => CloseSelfPanel());
    }

    /// <summary>
    /// The coins can change while the popup is open, so the colour is worked out anew in each
    /// frame.
    /// </summary>
    protected override void OnFrame() => restart.Paint(reStartBtn);

    private async Task OnReStartBtn()
    {
        // The warning comes before the click report, because RestartScoutPanel reports the click
        // itself once the player confirms. The other order would count it twice.
        if (Warns(RestartScoutPanel.ForCoins, CoinPosition)) return;
        UIMgr.S.FindPanel<GamePanel>()?.Reports.ReportRestartClick(CoinPosition);
        // True also when a new start is already under way, so a second tap ends here. False means
        // too few coins.
        if (await restart.ForCoins(reStartBtn)) return;
        CloseSelfPanel();
        restart.OfferCoins(CoinPosition);
    }

    private void OnReStartWildBtn()
    {
        if (Warns(RestartScoutPanel.ForFilm, FilmPosition)) return;
        UIMgr.S.FindPanel<GamePanel>()?.Reports.ReportRestartClick(FilmPosition);
        restart.ForFilm();
    }

    private void Leave() => CloseSelfPanel("Close", 0);

    /// <summary>Asks first when something would be lost; this popup waits below.</summary>
    private bool Warns(int openType, int position)
    {
        if (!restart.LosesSomething) return false;
        UIMgr.S.FindPanel<GamePanel>()?.Reports.RePortRestartConfirmPop(position);
        RestartScoutPanel.Open(openType, position, info);
        return true;
    }
}
