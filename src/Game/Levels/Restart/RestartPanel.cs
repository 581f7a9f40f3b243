/*
 * Shows the words found in this run and offers a single way to begin anew: coins if the player has
 * enough, otherwise a film. OnPanelOpen takes its values by their place in Open's argument list,
 * so the two must change together. LevelRestart does the paying and beginning, and its GameRestart
 * event closes the popup. No further question is asked here, unlike in RestartGamePanel.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Offers to begin a level anew for nothing, and shows the words that are given up.</summary>
[UIInfoConfig(nameof(RestartPanel))]
public sealed class RestartPanel : AbstractPanel
{
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly Node reStartTitle = null!, lostWord = null!;
    [Bound] private readonly LostWordInfo lostWordInfo = null!;
    [Bound] private readonly MyButton payBtn = null!, adsBtn = null!, returnBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private LevelRestart restart = null!;

    /// <param name="lostWords">Those found in this run.</param>
    public static void Open(int level, List<string> lostWords, int cost, GamePlayType playType = GamePlayType.Normal) =>
        UIMgr.S.OpenPanel<RestartPanel>(level, lostWords, cost, playType);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var words = ListHelper.TryGet<List<string>>(args, 1) ?? [];
        var playType = ListHelper.TryGet(args, 3, GamePlayType.Normal);
        // The cost only decides whether there is a price: below 1 it is free, while 1 or more
        // takes the amount from game_restartCost. The words are not put into the info; they are
        // only shown.
        restart = new LevelRestart(this, LevelModel.LevelRestartInfo.Nothing with
        {
            level = ListHelper.TryGet<int>(args, 0), restartCost = ListHelper.TryGet<int>(args, 2), gamePlayType = playType,
        });
        title.Value = restart.Title;
        // Either the plain title or the list of words is visible, never both.
        reStartTitle.Active = words.Count == 0;
        lostWord.Active = words.Count > 0;
        if (words.Count > 0) lostWordInfo.Init(words, 0);
        var button = payBtn.Node.Get<RestartButton>()!;
        button.Show(restart.Cost);
        button.SetLabel(playType);
        // Needs restart, whose Cost decides which button is shown.
        Refresh();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(payBtn, () => OnPayBtn().Forget());
        OnClick(adsBtn, () => restart.ForFilmWithoutGift());
        OnClick(returnBtn, () => restart.BackToLevel());
        OnClick(closeBtn, Leave);
        RegisterEvent(EventID.GameRestart, (_, _) => CloseSelfPanel());
    }

    /// <summary>
    /// Shows exactly one of the two buttons, by whether the coins cover the cost at this moment.
    /// </summary>
    private void Refresh()
    {
        var items = this.GetModel<ItemModel>();
        payBtn.Node.Active = items.ItemEnough(ItemId.Coin, restart.Cost);
        adsBtn.Node.Active = !payBtn.Node.Active;
    }

    private async Task OnPayBtn()
    {
        VibrateHelper.VibrateTest(1);
        // ForCoins checks the coins again, as they may have changed since the last Refresh. If
        // they fall short, the player is told and Refresh puts the film button in place of this
        // one.
        if (await restart.ForCoins(payBtn)) return;
        new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Game_PropTip_LackCoins)).Send();
        Refresh();
    }

    private void Leave() => CloseSelfPanel("Close", 0);
}
