/*
 * Leaves levels halfway, opens them or others again, and checks which save survives and what it
 * restores. A save ties a level number to its deal in gridData, the state of its cards and the
 * active props. The tests write it by playing and leaving, or straight through
 * GetAndTrySaveGridData, and read it back with Levels.GetSaveData. Replays and demos run beside it
 * and must not disturb it.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Which level is kept, and what may take its place.</summary>
public sealed class LevelSaveTests : SmallBoardTest
{
    /// <summary>
    /// DOGCAT has six cards and DOG takes three, so three left means the level went on and six
    /// means it began anew. Levels 4 and 5 begin anew even as the current level, while 6 goes on.
    /// Level 12 goes on only as a daily challenge.
    /// </summary>
    [Theory]
    [InlineData(4, 4, GamePlayType.Normal, false)]
    [InlineData(5, 5, GamePlayType.Normal, false)]
    [InlineData(6, 6, GamePlayType.Normal, true)]
    [InlineData(Level, 12, GamePlayType.Normal, false)]
    [InlineData(Level, 12, GamePlayType.DailyChallenage, true)]
    public void Only_the_next_level_and_the_challenge_go_on_where_they_were_left(int current, int level, GamePlayType playType, bool goesOn)
    {
        SetLevel(current);
        // The popup before a level keeps the deal that it shows.
        if (level == current) Levels.SetSaveData(new() { level = level, gridData = CreateDeal("DOGCAT") });
        Open("DOGCAT", level, playType);
        Play("DOG");
        Leave();
        Open("DOGCAT", level, playType);
        Assert.Equal(goesOn ? 3 : 6, Run.Board.Grid.GetRemainCardCount());
    }

    /// <summary>With cards left on the board, and with all of them in the tray.</summary>
    [Theory]
    [InlineData("DOGCATS")]
    [InlineData("DOGCAT")]
    public void A_word_that_was_left_in_the_tray_can_still_be_read(string cards)
    {
        Open(cards);
        Play("DOG");
        // After DOG, the letters of TAC come from the remaining cards. DOGCATS then leaves an S on
        // the board, while DOGCAT leaves nothing there, so the save consists of tray cards alone.
        Spell("TAC");
        Leave();
        Open("");
        Host.Run(1);
        var tray = Run.Board.Grid.selectCards.Select(Screen.Board.GetMono);
        // Sorts by position on screen, not by order in selectCards, so cards restored to the wrong
        // places would spell something else.
        Assert.Equal("TAC", string.Concat(tray.OrderBy(card => card.Node.Position.X).Select(card => card.card.data.word)));
    }

    [Fact]
    public void A_level_in_progress_is_offered_with_the_cards_that_are_left()
    {
        Open("DOGCAT");
        Play("DOG");
        Leave();
        SelectLevelPanel.Open(Level);
        WaitFor(IsOpen<SelectLevelPanel>);
        Assert.Equal("3", UIMgr.S.FindPanel<SelectLevelPanel>()!.Node.FindBelow("CardNum")!.Get<Text>()!.Value);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_replay_never_touches_the_save_of_another_level(bool isBegun)
    {
        // The save is either a level in progress or only a stored deal that nobody has played.
        // Both must survive the replays.
        if (isBegun)
        {
            Open("DOGCAT");
            Play("DOG");
            Leave();
        }
        else System<LevelSystem>().GetAndTrySaveGridData(Level);
        var kept = Levels.GetSaveData();
        Assert.Equal(Level, kept?.level);

        Open("SUN", 12);
        new UseItem(ItemId.DoubleScore).Send();
        new GameRestart(RestartTerms.ForCoins).Send();
        WaitForDeal();
        // The prop was used before the paid restart and must still be active after it.
        Assert.Equal([ItemId.DoubleScore], Run.Progress.activeProps);
        Leave();
        Open("SUN", 13);
        Play("SUN");
        WaitFor(IsOpen<SettlePanel>);
        // Compares references, so even a save that was rewritten with equal content fails.
        Assert.Same(kept, Levels.GetSaveData());
    }

    [Fact]
    public void A_demo_begins_anew_on_its_own_board_and_leaves_the_save_alone()
    {
        System<LevelSystem>().GetAndTrySaveGridData(Level);
        var kept = Levels.GetSaveData();
        Open("DOGCAT", playType: GamePlayType.Demo);
        Play("DOG");
        UIMgr.S.OpenPanel<GameDemoPanel>();
        WaitFor(IsOpen<GameDemoPanel>);
        UIMgr.S.FindPanel<GameDemoPanel>()!.Node.GetBelow<InputField>()!.Value = "12";
        Host.Run(0.4f);
        TapOn<GameDemoPanel>("+RestartBtn");
        // The restart takes its level from the input field, and all six cards are back although
        // DOG had been played.
        Assert.Equal((12, 6), (Run.level, Run.Board.Grid.GetRemainCardCount()));
        Assert.Same(kept, Levels.GetSaveData());
    }

    [Fact]
    public void A_save_does_not_change_with_the_level_in_play()
    {
        Open("DOGCATSUN");
        // Added before the first word, so that the save holds a filled list of props as well as
        // cards.
        Run.Progress.activeProps.AddRange([ItemId.HalfMore, ItemId.DoubleScore]);
        Play("DOG");
        var save = Levels.GetSaveData()!;
        var written = Newtonsoft.Json.JsonConvert.SerializeObject(save);
        Play("CAT");
        Run.Board.Grid.Shuffle(null);
        // Compares the text of the same save object before and after. It would differ if the save
        // shared cards or lists with the run, which CAT and the shuffle have changed meanwhile.
        Assert.Equal(written, Newtonsoft.Json.JsonConvert.SerializeObject(save));
    }

    [Fact]
    public void Cards_without_their_deal_are_dropped()
    {
        Open("DOGCAT");
        Play("DOG");
        Leave();
        Levels.GetSaveData()!.gridData = null;
        Open("SUN");
        // The three cards are those of SUN. The count alone would not prove it, since DOGCAT
        // without DOG also leaves three, but a score of zero shows that the old progress is gone.
        Assert.Equal((0, 3), (Run.score, Run.Board.Grid.GetAllItems().Count));
    }

    [Fact]
    public void An_update_gives_back_the_multiplier_of_the_win_streak()
    {
        var player = SaveDataMgr.S.GetGameData();
        System<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
        player.SetFullStarLevels(2);
        player.SetScoutGiftGradeLevel(Level);
        // With this flag set, opening a saved level adds the missing DoubleScore and takes the
        // grade from the two full-star levels. The flag is false afterwards, so the repair is not
        // repeated on the next opening.
        player.SetCanFixScoutGift(true);
        System<LevelSystem>().GetAndTrySaveGridData(Level);
        Open("");
        Assert.Equal([ItemId.DoubleScore], Levels.GetSaveData()!.activeProps);
        Assert.Equal((2, false), (Run.Progress.joinScoutGiftGrade, player.canFixScoutGift));
    }
}
