/*
 * Presents the winners one after another and then lets the player collect his share. Opening fills
 * in the texts and starts a timed sequence that ends by showing the button. A tap pays through the
 * race system, which also records the claim, and the panel closes itself after the coins have had
 * time to fly. The field named sequence holds first the entrance and then the closing delay, so
 * that OnClose can stop whichever is under way.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows the winners of the island race and the player's share, and pays it at a tap.</summary>
[UIInfoConfig(nameof(IslandRushClaimRewardsPanel))]
public sealed class IslandRushClaimRewardsPanel : IslandRushScreen
{
    private const int MostShown = 5;
    private const float WinnersAt = 1, ContinueAt = 2, FlightSeconds = 2;

    [Bound("Page/Pool/Label")] private readonly MyText txtGrandPrize = null!;
    [Bound] private readonly MyText rewardCount = null!, txtDesc = null!;
    [Bound] private readonly Node rewardIcon = null!, me = null!, playerContainer = null!, playerTemp = null!;
    [Bound] private readonly MyButton continueBtn = null!;

    private Tween? sequence;

    /// <param name="coins">The player's share.</param>
    public static void Open(int coins) => UIMgr.S.OpenPanel<IslandRushClaimRewardsPanel>(coins);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        CoverAll().Forget();
        AudioHelper.PlaySoundByName("ir_settle_success");
        // The number left includes the player himself, who has his own place on the page.
        var others = Model.GetRemainingBots() - 1;
        txtDesc.Value = I18NMgr.GetCurStr(LanguageDefine.island_rush_win4, others);
        // Only shown here. The payment reads the share from the record again.
        rewardCount.Value = Figures.Write(ListHelper.TryGet(args, 0, 0));
        txtGrandPrize.Value = PrizeText;
        Dress(me, Race.GetUserAvatarInfo());

        var steps = new Sequence();
        // With 3 players left, 2 faces pop up, at 1 and 1.1 seconds; a lone winner gets none. Five
        // start by 1.4 seconds, before the button appears at 2.
        foreach (var (i, bot) in Race.GetAllActiveBotAvatarInfos().Take(Math.Min(others, MostShown)).Index())
            steps.Insert(WinnersAt + 0.1f * i, PopUp(Dress(playerTemp.Copy(playerContainer, $"Winner_{bot.botId}_{bot.displayName}"), bot)));
        sequence = steps.InsertCall(ContinueAt, () => continueBtn.Node.Active = true).BindTo(Node);
    }

    protected override void AddEvent() => OnClick(continueBtn, Claim);

    protected override void OnClose()
    {
        base.OnClose();
        sequence?.Kill();
        ComeHome();
    }

    private void Claim()
    {
        // Hidden before the payment, so that a second tap cannot start another claim and closing
        // delay.
        continueBtn.Node.Active = false;
        Race.PayShare(rewardIcon.Position);
        rewardIcon.PunchScale(new(0.2f), 0.4f, vibrations: 4);
        // The entrance can be replaced here, since showing the button was its last step.
        sequence = Tween.Delay(FlightSeconds, CloseSelfPanel).SetUnscaled().BindTo(Node);
    }
}
