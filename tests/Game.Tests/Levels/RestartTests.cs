/*
 * Plays through the popups that begin a level anew and counts the GameRestart events that come
 * out. The constructor sets level 30, starts the ads and collects the events in restarts. A test
 * then sets the coins, opens a panel with Nothing or a variant of it, taps buttons and lets the
 * host run, because panels open, close and accept answers over time. RestartGamePanel goes ahead
 * by itself when nothing is at stake; otherwise RestartScoutPanel asks first, one question after
 * the other.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Beginning a level anew, and what is asked before.</summary>
public class RestartTests : PlayerTest
{
    /// <summary>
    /// A restart that gives up nothing: no lost words, no streak, no race. It costs 50 coins, which
    /// is what the amounts of 60, 49 and 50 in the tests are measured against. Tests change single
    /// fields of it using "with".
    /// </summary>
    private static readonly LevelModel.LevelRestartInfo Nothing = new(30, [], 50, GamePlayType.Normal, 0, isRetry: false, joinIslandRush: false);

    /// <summary>
    /// Starts empty for each test, since xUnit makes a new instance of the class for every test
    /// case.
    /// </summary>
    private readonly List<GameRestart> restarts = [];

    public RestartTests()
    {
        Data<LevelsData>().SetCurLevel(30);
        StartAds();
        EnumEventSystem.S.Register<GameRestart>(restarts.Add);
    }

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    [Fact]
    public void A_new_start_is_paid_once_however_often_one_taps()
    {
        // Leaves 60 coins: one payment of 50 makes 10, and a second could not be covered.
        Items.RemoveItem(ItemId.Coin, Items.GetCoinNum() - 60);
        Open(() => RestartGamePanel.Open(Nothing));
        // Fetched before the taps, because the panel can no longer be found once it has closed.
        var look = Find<RestartGamePanel>("ReStartBtn").Get<Shape>()!;
        for (var tap = 0; tap < 5; tap++) Tap<RestartGamePanel>("ReStartBtn");
        Tap<RestartGamePanel>("ReturnBtn");
        Host.Run(1);
        Assert.Equal((new GameRestart(RestartTerms.ForCoins), 10), (Assert.Single(restarts), Items.GetCoinNum()));
        // Only 10 coins are left by now, fewer than the price, yet the button of the closing panel
        // must not turn grey after a successful payment.
        Assert.Equal("button blue", look.StyleName);
        Assert.Null(UIMgr.S.FindPanel<RestartGamePanel>());
    }

    [Fact]
    public void Without_coins_the_level_goes_on()
    {
        List<string> notices = [];
        EnumEventSystem.S.Register<DialogTxt>(notice => notices.Add(notice.Text));
        // Leaves 49 coins, one short of the price.
        Items.RemoveItem(ItemId.Coin, Items.GetCoinNum() - 49);
        Open(() => RestartGamePanel.Open(Nothing));
        Tap<RestartGamePanel>("ReStartBtn");
        Host.Run(1);
        Assert.Equal((0, 49), (restarts.Count, Items.GetCoinNum()));
        Assert.Equal(["Not enough coins"], notices);
    }

    [Fact]
    public void A_new_start_is_grey_until_the_player_has_the_coins_for_it()
    {
        Items.RemoveItem(ItemId.Coin, Items.GetCoinNum());
        Look<GameSettingPanel>("+ReStartBtn", () => GameSettingPanel.Open(Nothing));
        Look<RestartGamePanel>("ReStartBtn", () => RestartGamePanel.Open(Nothing));
        // The streak of 2 gives this panel something to ask about.
        Look<RestartScoutPanel>("RestartBtn", () => RestartScoutPanel.Open(RestartScoutPanel.ForCoins, 0, Nothing with { fullStarGrade = 2 }));

        void Look<T>(string part, Action open) where T : AbstractPanel
        {
            Open(open);
            var look = Find<T>(part).Get<Shape>()!;
            Assert.Equal("button grey", look.StyleName);
            Items.AddItem(ItemId.Coin, 50);
            // A single step has to be enough: the button follows the coins while the panel is
            // open, not only when it opens.
            Host.Step();
            Assert.Equal("button blue", look.StyleName);
            // Back to no coins, so that the next panel starts out grey as well.
            Items.RemoveItem(ItemId.Coin, 50);
        }
    }

    [Fact]
    public void What_is_at_stake_is_asked_for_one_after_the_other()
    {
        Open(() => RestartGamePanel.Open(Nothing with { lostWords = ["ONE"], fullStarGrade = 2 }));
        Tap<RestartGamePanel>("ReStartBtn");
        Host.Run(1);
        Assert.True(Find<RestartScoutPanel>("LostWordRoot").Active);
        Tap<RestartScoutPanel>("RestartBtn");
        Assert.True(Find<RestartScoutPanel>("ScoutRoot").Active);
        // The button of a new question is deaf at first, so the second answer has to wait a
        // second.
        Host.Run(1);
        Tap<RestartScoutPanel>("RestartBtn");
        Host.Run(1);
        Assert.Single(restarts);
        Assert.Null(UIMgr.S.FindPanel<RestartGamePanel>());
        Assert.Null(UIMgr.S.FindPanel<RestartScoutPanel>());
    }

    [Fact]
    public void Whoever_keeps_playing_is_back_in_the_level()
    {
        // The settings stay open beneath, so that "KeepBtn" has three panels to clear away.
        Open(() => GameSettingPanel.Open(Nothing));
        Open(() => RestartGamePanel.Open(Nothing with { lostWords = ["ONE"] }));
        Tap<RestartGamePanel>("ReStartBtn");
        Host.Run(1);
        Tap<RestartScoutPanel>("KeepBtn");
        Host.Run(0.5f);
        Assert.False(UIMgr.S.IsOpenOrLoading<RestartScoutPanel>() || UIMgr.S.IsOpenOrLoading<RestartGamePanel>() || UIMgr.S.IsOpenOrLoading<GameSettingPanel>());
        Assert.Empty(restarts);
    }

    /// <summary>A second click lands wherever the popup has its buttons. Nobody has read sooner than in a second what "Restart" gives up.</summary>
    [Theory]
    [InlineData("KeepBtn", 0.2f)]
    [InlineData("KeepBtn", 0.8f)]
    [InlineData("RestartBtn", 0.2f)]
    [InlineData("RestartBtn", 0.8f)]
    public void A_double_click_does_not_answer_the_question_that_it_brings_up(string button, float gap)
    {
        Open(() => RestartGamePanel.Open(Nothing with { fullStarGrade = 2 }));
        Tap<RestartGamePanel>("ReStartBtn");
        // Both gaps are shorter than the second for which the question ignores taps. The first tap
        // below must therefore do nothing, and the same tap a second later must count.
        Host.Run(gap);
        Tap<RestartScoutPanel>(button);
        Host.Run(1);
        Assert.Empty(restarts);
        Tap<RestartScoutPanel>(button);
        Host.Run(1);
        // "RestartBtn" yields one restart and "KeepBtn" none; the question is gone in both cases.
        Assert.Equal((button == "RestartBtn", false), (restarts.Count == 1, UIMgr.S.IsOpenOrLoading<RestartScoutPanel>()));
    }

    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.8f)]
    public void A_double_click_on_the_words_does_not_give_up_the_streak(float gap)
    {
        Open(() => RestartGamePanel.Open(Nothing with { lostWords = ["ONE"], fullStarGrade = 2 }));
        Tap<RestartGamePanel>("ReStartBtn");
        Host.Run(1);
        Tap<RestartScoutPanel>("RestartBtn");
        // The words and the streak share one button in one panel. The pause has to begin again
        // with the second question, or the second click would answer it unread.
        Host.Run(gap);
        Tap<RestartScoutPanel>("RestartBtn");
        Host.Run(1);
        Assert.Empty(restarts);
        Assert.True(Find<RestartScoutPanel>("ScoutRoot").Active);
    }

    [Fact]
    public void After_the_words_a_race_alone_is_asked_for_too()
    {
        var race = PlayerArchitecture.S.GetSystem<IslandRushSystem>();
        race.StartParticipation();
        // No streak here, so the race alone must be reason enough for a second question.
        Open(() => RestartGamePanel.Open(Nothing with { lostWords = ["ONE"], joinIslandRush = true }));
        Tap<RestartGamePanel>("ReStartBtn");
        Host.Run(1);
        Tap<RestartScoutPanel>("RestartBtn");
        Host.Run(0.5f);
        // Being asked does not end the race; the player is still in it until the answer.
        Assert.True(race.IsParticipating());
        Assert.True(Find<RestartScoutPanel>("IslandRushIcon").ActiveInHierarchy);
    }

    [Fact]
    public void A_free_start_costs_nothing()
    {
        var coins = Items.GetCoinNum();
        // The last argument is the price. At 0 the event still says ForCoins, but no coins go.
        Open(() => RestartPanel.Open(12, [], 0));
        Tap<RestartPanel>("PayBtn");
        Host.Run(1);
        Assert.Equal((new GameRestart(RestartTerms.ForCoins), coins), (Assert.Single(restarts), Items.GetCoinNum()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void No_question_stays_under_the_film_for_a_wild_card(int streak)
    {
        Open(() => RestartGamePanel.Open(Nothing with { fullStarGrade = streak }));
        Tap<RestartGamePanel>("ReStartWildBtn");
        Host.Run(1);
        if (streak > 0) Tap<RestartScoutPanel>("RestartBtn");
        // Checked before the film has ended: the panels must close when it begins, not when it
        // pays out.
        Assert.False(UIMgr.S.IsOpenOrLoading<RestartGamePanel>() || UIMgr.S.IsOpenOrLoading<RestartScoutPanel>());
        WatchFilm();
        Assert.Equal(new GameRestart(RestartTerms.ForAd, GivesWildCard: true), Assert.Single(restarts));
    }

    [Fact]
    public void A_film_in_place_of_coins_brings_no_wild_card()
    {
        Items.RemoveItem(ItemId.Coin, Items.GetCoinNum());
        Open(() => RestartPanel.Open(12, [], 50));
        Tap<RestartPanel>("AdsBtn");
        WatchFilm();
        // GivesWildCard is left at its default here, unlike in the restart through
        // "ReStartWildBtn".
        Assert.Equal(new GameRestart(RestartTerms.ForAd), Assert.Single(restarts));
        Assert.Null(UIMgr.S.FindPanel<RestartPanel>());
    }

    [Fact]
    public void A_daily_challenge_is_retried()
    {
        Open(() => RestartGamePanel.Open(Nothing with { gamePlayType = GamePlayType.DailyChallenage }));
        Open(() => RestartPanel.Open(12, [], 0, GamePlayType.DailyChallenage));
        Assert.All([Find<RestartGamePanel>("ReStartBtn"), Find<RestartPanel>("PayBtn")],
            button => Assert.Equal(I18NMgr.GetCurStr(LanguageDefine.btn_retry), button.GetBelow<Text>()!.Value));
    }

    /// <summary>
    /// Needs a film that has just been started. It runs for 5 seconds before "Close" is tapped, and
    /// the last second gives the restart time to arrive.
    /// </summary>
    private void WatchFilm()
    {
        Host.Run(5);
        Tap<HouseCardPanel>("Close");
        Host.Run(1);
    }

    /// <summary>
    /// Half a second lets the panel come up, so that Find can reach its parts.
    /// </summary>
    private void Open(Action open)
    {
        open();
        Host.Run(0.5f);
    }

    private void Tap<T>(string button) where T : AbstractPanel => Host.Tap(Find<T>(button));

    /// <summary>
    /// A panel that is not open ends the test with a NullReferenceException here, so callers have
    /// to let it open first.
    /// </summary>
    private static Node Find<T>(string name) where T : AbstractPanel => UIMgr.S.FindPanel<T>()!.Node.FindBelow(name)!;
}
