/*
 * Checks the screen after a won level: its animation, its buttons and the coins it stands for. Win
 * follows the course of the game by paying the goal, sending LevelPass and opening SettlePanel,
 * while some tests open the panel or pay alone. The host clock then decides how far the animation
 * has come. Coins are compared with the amount before, as payment happens in LevelSystem.PayGoal
 * and the panel only shows it.
 */
using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The screen after a won level.</summary>
public class ResultTests : PlayerTest
{
    private const int Level = 30;

    /// <summary>A place without a button.</summary>
    private static readonly Vector2 Nowhere = new(0, 900);

    public ResultTests()
    {
        Data<LevelsData>().SetCurLevel(Level);
        // The value is dropped; it is read so that the architecture is there before a test sends
        // its first event.
        _ = PlayerArchitecture.S;
    }

    private static int Coins => PlayerArchitecture.S.GetModel<ItemModel>().GetCoinNum();

    /// <summary>
    /// A new object at each use. That matters because PayGoal writes paidCoins into the result it
    /// is given.
    /// </summary>
    private static SettlePanelData Result => new(
        Level, 500, oldStar: 1, star: 3, bonus: true, bonusValue: 40, bonusType: 2, "5_3", 0, isRetry: false, joinIslandRush: false,
        lostWords: [], submitWords: []);

    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(1.1)]
    [InlineData(2.2)]
    [InlineData(3.3)]
    [InlineData(10)]
    public void Skipping_at_any_time_shows_the_whole_result_and_pays_once(float seconds)
    {
        var before = Coins;
        Win(Result);
        // Paid in full before the panel has run at all, so no moment of skipping can lose or
        // double the coins.
        Assert.Equal(before + 40, Coins);
        Host.Run(seconds);
        // The first tap only skips the animation. The panel stays open and needs "ContinueBtn" to
        // close.
        Host.Tap(Nowhere);
        Host.Run(0.7f);

        Assert.Equal("500", Find("ScoreTxt").Get<MyText>()!.Value);
        Assert.All(new[] { "Star1", "Star2", "Star3" }, star => Assert.True(Find(star).Find("On")!.Active));
        Assert.True(Find("BonusReward").Active);
        Assert.Equal(before + 40, Coins);

        var heard = Listen(EventID.SettlePanelClose);
        Host.Tap(Find("ContinueBtn"));
        Host.Step(2);
        Assert.Single(heard);
        Assert.Null(UIMgr.S.FindPanel<SettlePanel>());
    }

    [Fact]
    public void The_counter_to_which_the_coins_fly_leaves_the_ribbon_free()
    {
        Win(Result);
        UIMgr.S.OpenPanel<EffectPanel>();
        Host.Step(2);
        var counter = UIMgr.S.FindPanel<EffectPanel>()!.Node.FindBelow("+Top_Coin")!;
        // The counter fades in; its place is read once it can be seen.
        Assert.True(Host.RunUntil(() => counter.Get<Group>()!.Alpha > 0));
        var ribbon = Find("SettleBase").Find("Top/Ribbon")!;
        // The counter's smallest Y must lie between the ribbon's largest and that of the window,
        // so the two do not overlap.
        Assert.InRange(counter.ToWorldPoint(counter.Rect.Min).Y, ribbon.ToWorldPoint(ribbon.Rect.Max).Y, Host.Root.Rect.Max.Y);
    }

    [Fact]
    public void A_button_that_is_pressed_while_it_comes_in_still_arrives()
    {
        Win(Result);
        Host.Run(0.5f);
        Host.Tap(Nowhere);
        Host.Run(0.1f);
        var button = Find("ContinueBtn");
        // Makes sure that the button is caught halfway through its fade. Fully there or not yet
        // begun, the press would prove nothing.
        Assert.InRange(button.Get<Group>()!.Alpha, 0.01f, 0.99f);
        Host.Press(button.ToWorldPoint(button.Rect.Middle));
        Host.Run(1);
        // The press may not stop the fade partway and leave a pale button.
        Assert.Equal(1, button.Get<Group>()!.Alpha);
    }

    [Theory]
    [InlineData(AllLanguage.Spanish, true, "UZ", "GATOS")]
    [InlineData(AllLanguage.Spanish, false, "UZ", "SHIPS")]
    [InlineData(AllLanguage.Portuguese, true, "FELIZES")]
    [InlineData(AllLanguage.English, true, "SHIPS")]
    [InlineData(AllLanguage.English, false)]
    public void Words_are_offered_for_looking_up_where_the_dictionary_has_one(AllLanguage language, bool isOffered, params string[] words)
    {
        Data<LevelsData>().configLanguage = language;
        SettlePanel.Open(Result with { submitWords = words });
        Host.Run(5);
        // One known word is enough, as UZ beside GATOS shows. SHIPS counts in English but not in
        // Spanish, so the dictionary goes by the language of the level. Without any words there is
        // no button.
        Assert.Equal(isOffered, Find("DicBtn").ActiveInHierarchy);
    }

    /// <summary>Won again: the goal was paid before, also where the level is the free retry.</summary>
    [Theory]
    [InlineData(true, false, 40)]
    [InlineData(true, true, 40)]
    [InlineData(false, true, 40)]
    public void The_goal_pays_once_a_level(bool isReached, bool isRetry, int paid)
    {
        var before = Coins;
        PayGoal(Result);
        var again = Result with { bonus = isReached, isRetry = isRetry };
        PayGoal(again);
        // The first win pays 40. The second must add nothing and note 0 in paidCoins, whether or
        // not it reaches the goal and whether or not it is a retry.
        Assert.Equal((before + paid, paid - 40), (Coins, again.paidCoins));
    }

    [Fact]
    public void A_new_book_and_lost_words_come_first_and_each_needs_one_tap()
    {
        Data<LevelsData>().SetCurLevel(14);
        // The words are already in the book before the result opens, as they would be after play.
        foreach (var word in new[] { "ONE", "TWO" }) Data<BookShelfData>().SetFindWord(1, word);
        Win(Result with { level = 14, lostWords = ["ONE", "TWO"] });
        Host.Run(1);
        Host.Tap(Nowhere);
        Host.Tap(Find("UnlockBookBtn"));
        Assert.True(Host.RunUntil(() => Find("FindLostWords").Active));
        Host.Run(0.5f);
        var count = Find("FindLostWords").AllBelow<BookCover>()[0].Node.Find<MyText>("Progress/Label")!;
        // Both words are stored, yet the cover still shows 0 of 10: it counts up to 2 only after
        // the tap on "FindLostWordsBtn".
        Assert.Equal("0/10", count.Value);
        Host.Tap(Find("FindLostWordsBtn"));
        Assert.True(Host.RunUntil(() => Find("ContinueBtn").ActiveInHierarchy));
        Assert.Equal("2/10", count.Value);
        // The new book has been shown, so none is left waiting to be announced.
        Assert.Equal(0, PlayerArchitecture.S.GetModel<BookShelfModel>().unlockBookId);
    }

    [Theory]
    [InlineData(200, 140, "140", true, false)]
    [InlineData(140, 200, "200", false, true)]
    [InlineData(999999, 140, "140", true, false)]
    [InlineData(140, 140, "140", false, false)]
    [InlineData(140, 0, "–", false, false)]
    public void A_daily_challenge_shows_how_the_rank_moved(int before, int after, string rank, bool isBetter, bool isWorse)
    {
        Win(Result with { bonus = false, dcData = new("20250806") { oldRank = before, newRank = after } });
        Host.Run(3);
        var place = Find("SettleRank").Find("Rank")!;
        // A smaller rank is the better one: 200 to 140 is a rise. An unchanged rank shows neither
        // mark, and a new rank of 0 shows a dash in place of a number, also without a mark.
        Assert.Equal((rank, isBetter, isWorse), (place.Find<MyText>("SucNum")!.Value, place.Find("Better")!.Active, place.Find("Worse")!.Active));
        Assert.False(Find("ReplayBtn").Active);
    }

    [Theory]
    [InlineData(900, 900, "0")]
    [InlineData(700, 900, "700")]
    public void The_best_score_of_a_challenge_counts_up_and_never_down(int before, int after, string first)
    {
        SettlePanel.Open(Result with { dcData = new("20250806") { oldHistoryScore = before, newHistoryScore = after } });
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<SettlePanel>() != null));
        var best = Find("BestScore").Find<MyText>("SucNum")!;
        Host.Run(0.5f);
        // With a new best the count starts from the old one, 700. With the best unchanged at 900
        // it starts from 0 instead. Both end at 900.
        Assert.Equal(first, best.Value);
        Host.Run(1);
        Assert.Equal("900", best.Value);
    }

    private static Node Find(string name) => UIMgr.S.FindPanel<SettlePanel>()!.Node.FindBelow(name)!;

    private static void PayGoal(SettlePanelData result) => PlayerArchitecture.S.GetSystem<LevelSystem>().PayGoal(result);

    /// <summary>
    /// The goal is paid first, so the result already holds what was paid when LevelPass is sent and
    /// the panel opens. Opening takes some steps, hence the wait.
    /// </summary>
    private void Win(SettlePanelData result)
    {
        PayGoal(result);
        new LevelPass(result.level, result).Send();
        SettlePanel.Open(result);
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<SettlePanel>() != null));
    }
}
