/*
 * Checks the help that a player on a late level can get for watching a film: a wild card, more
 * cards or coins. Each test brings about the shortage, looks at Offer before and after the limit,
 * and may accept through Take, which also checks that the offer is gone afterwards.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class OfferTests : LateLevelTest
{
    /// <summary>
    /// Only an active button is found, so null means that nothing is offered now. The AdHelp node
    /// itself has to exist.
    /// </summary>
    private static Node? Offer => Part("+AdHelp")!.FindBelow("Btn", activeOnly: true);

    [Fact]
    public void A_player_who_is_stuck_halfway_is_offered_one_wild_card()
    {
        Open("DOGXZQ", Late);
        Host.Run(13);
        Assert.Null(Offer);
        Play("DOG");
        // On the untouched board 13 seconds bring no offer. After a word it is absent at 11.5
        // seconds and there at 12.5.
        Host.Run(11.5f);
        Assert.Null(Offer);
        Host.Run(1);
        // None comes into the stock.
        Assert.False(Offer!.Find("Amount")!.Active);
        Take();
        Assert.Single(Run.Board.Grid.GetCurUnClearedCard(), card => card.data.IsWild);

        // The level is left and resumed a minute later, and 15 idle seconds must not bring a
        // second offer.
        Leave();
        Time.Now += TimeSpan.FromMinutes(1);
        Open("DOGXZQ", Late);
        Host.Run(15);
        Assert.Null(Offer);
    }

    [Fact]
    public void Cards_are_offered_when_bought_ones_have_run_out_too()
    {
        Open("DOG", Late);
        var pile = Run.Board.Extra;
        while (pile.Next()) Assert.Null(Offer);
        // Next returns false once the pile is empty. The first emptying must bring no offer, so
        // cards are bought and used up as well before one is taken.
        pile.Buy(_ => true);
        while (pile.Next()) Host.Step();
        UIMgr.S.ClosePanel<EffectPanel>();
        Take();
        Assert.Equal(5, pile.leftCardStack.Count);
    }

    /// <summary>
    /// The offer needs level 21 and fewer than 200 coins: 199 qualifies and becomes 399.
    /// </summary>
    [Theory]
    [InlineData(20, 150, false)]
    [InlineData(21, 200, false)]
    [InlineData(21, 199, true)]
    public void Coins_are_offered_to_a_player_who_has_few(int level, int coins, bool isOffered)
    {
        SetLevel(level);
        Player.SetIsUseMagicGift(true);
        Open("DOG", level);
        SetCoins(coins);
        Assert.Equal(isOffered, Offer != null);
        if (!isOffered) return;
        Take();
        Assert.Equal(coins + 200, Items.GetCoinNum());
    }

    [Theory]
    [InlineData(0, 44, false)]
    [InlineData(0, 45, true)]
    [InlineData(3, 45, false)]
    public void An_offer_that_was_ignored_comes_back_later_but_not_to_a_buyer(int spent, int seconds, bool comesBack)
    {
        Data<IAPSaveData>().totalPurchasePrice = spent;
        Data<IAPSaveData>().SetDataDirty();
        Data<DailyChallengeData>().SetShowedDCGuide(true);
        Open("DOG", Late, GamePlayType.DailyChallenage);
        SetCoins(100);
        Host.Run(10.2f);
        // A late tap does not stop it on its way out.
        Host.Tap(Offer!);
        Host.Run(1.2f);
        Assert.Null(Offer);
        // The clock is moved on by hand and the coins change again, which prompts a new check. The
        // offer returns after 45 seconds, not after 44, and not at all once money was spent.
        Time.Now += TimeSpan.FromSeconds(seconds);
        SetCoins(90);
        Assert.Equal(comesBack, Offer != null);
    }

    private void Take()
    {
        Host.Run(2);
        Host.Tap(Offer!);
        WatchFilm();
        WaitForDeal();
        Assert.Null(Offer);
    }
}
