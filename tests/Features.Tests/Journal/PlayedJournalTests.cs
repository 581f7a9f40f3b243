/*
 * Plays the travel journal through its own screens and checks what the player sees against the
 * journal system, its model, the item counts and the analytics reports. A test starts with the
 * Begin below, which sets the journal switch and installs a fresh ScriptedAnalytics before the
 * game starts; the reports can be read only after that. The system and the model are looked up at
 * each use, so a restart in the middle of a test leaves no old reference behind. Some tests change
 * data directly through the system and open the journal afterwards to see the result.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedJournalTests : PlayedTest
{
    /// <summary>
    /// Null until the start of the game runs the callback that Begin passes along.
    /// </summary>
    private ScriptedAnalytics analytics = null!;

    private static JournalSystem Journal => PlayerArchitecture.S.GetSystem<JournalSystem>();

    private static JournalModel Model => PlayerArchitecture.S.GetModel<JournalModel>();

    /// <summary>
    /// Filters anew at each reading, so Reports.Last() includes what was heard a moment ago. The
    /// prefix keeps out other lines, such as camera_change.
    /// </summary>
    private IEnumerable<string> Reports => analytics.Heard.Where(line => line.StartsWith("journal_", StringComparison.Ordinal));

    [Fact]
    public void A_player_follows_the_lesson_fills_the_first_page_and_gets_its_gift_once()
    {
        Begin(new(Level: 11), isOn: true);
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<GuideJournalPanel>();
        Game.Robot.GoOnUntil<JournalUnlockPhotoPanel>();
        Game.Robot.GoOnUntil<SelectLevelPanel>();
        Assert.Equal(0, Journal.GetCameras());
        Assert.False(Game.IsOpen<JournalPanel>());
        // The whole list is compared, so a renamed event, a changed order or one report too many
        // fails here.
        Assert.Equal(
            [
                "journal_unlcok", "journal_guide step=1", "journal_guide step=2",
                "journal_photo_unlcok landscape=Statue of Liberty, photo_type=2, photo_number=1",
                "journal_guide step=3", "journal_guide step=4", "journal_guide step=5",
            ], Reports);

        Game.Robot.WinLevel();
        Game.Robot.GoHome();
        Assert.Equal("1", Game.Read<HomePanel>("Top_Camera/Amount"));
        OpenJournal();
        // The big photo of this page costs 5 cameras and the player has 1, so only a tip opens and
        // the click is reported with lock_state=0.
        Game.Tap<JournalPanel>("Big1/Lock/BuyBtn");
        Game.WaitFor<GameTipPanel>();
        Assert.Equal("journal_photo_click landscape=Statue of Liberty, photo_type=1, photo_number=1, lock_state=0", Reports.Last());

        // With the camera from the win this makes 7, just enough for 1 + 1 + 5. Each camera spent
        // also pays 5 coins, hence the 35 below.
        Journal.AddCameras(6, -1, 1);
        var coins = Items.GetCoinNum();
        foreach (var slot in new[] { "Small1", "Small2", "Big1" }) Game.Tap<JournalPanel>($"{slot}/Lock/BuyBtn");
        // The game is killed right after the taps, so the purchases must be saved at once and not
        // at the end of an animation. The box below is tested in the same way.
        Game.KillAndStart();
        Assert.Equal((0, coins + 35), (Journal.GetCameras(), Items.GetCoinNum()));

        var wilds = Items.GetItemNum(ItemId.Wild);
        OpenJournal();
        // Level 11 begins the second land, so the journal opens at page 2. The full first page is
        // reached by the left button, whose red dot announces the waiting gift.
        Assert.Equal("2/2", Game.Read<JournalPanel>("PageTxt/Label"));
        Assert.True(Game.Sees<JournalPanel>("PageLeftRedPoint"));
        Game.Tap<JournalPanel>("PageLeftBtn");
        Game.Tap<JournalPanel>("Box");
        Game.KillAndStart();
        OpenJournal();
        Game.Tap<JournalPanel>("PageLeftBtn");
        Game.Run(1);
        Assert.Equal("4/4", Game.Read<JournalPanel>("Slider/Label"));
        Assert.False(Game.CanTap<JournalPanel>("Box"));
        // Asking the system directly shows that the claim itself is refused, not just the button.
        Assert.False(Journal.ClaimJournalReward(1));
        Assert.Equal(wilds + 1, Items.GetItemNum(ItemId.Wild));
    }

    [Fact]
    public void With_the_switch_off_nothing_is_seen_but_journals_unlock_with_their_lands()
    {
        // Level 25 lies shortly before the third journal's land; the test plays on until that
        // journal unlocks.
        Begin(new(Level: 25) { UnseenLessons = [JournalModel.GuideName] }, isOn: false);
        Game.Robot.WinLevel();
        Game.Robot.GoToLevel();
        Game.WaitUntil("the third journal", () => Model.GetJournalProgress(3).isUnlocked);
        Game.Robot.WinLevel();
        Game.Robot.GoHome();
        Assert.False(Game.Sees<HomePanel>("Top_Camera"));
        Game.Tap<HomeWithSwitchPanel>("Landscapes");
        Game.WaitFor<LandPanel>();

        // The data go on behind the switch: cameras and new journals are counted, while the list
        // of unlocked journals stays empty and no dot or report appears. A player thus loses
        // nothing when the switch is turned on later.
        Assert.Equal(2, Journal.GetCameras());
        Assert.Equal([1, 2, 3], Journal.GetNewUnlockedJournalIds());
        Assert.Empty(Journal.GetUnlockedJournals());
        Assert.False(Journal.CanShowJournalReddot());
        Assert.Empty(Reports);
    }

    [Fact]
    public void The_lesson_lets_go_when_the_journal_is_gone_and_gives_no_second_camera()
    {
        Begin(new(Level: 12) { UnseenLessons = [JournalModel.GuideName] }, isOn: true);
        Game.Robot.GoOnUntil<JournalPanel>();
        // Changes the tab under the running lesson, which takes away the journal it points at. The
        // guide has to close by itself, or it would stay over the home screen.
        Game.Find<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Home);
        Game.WaitUntilClosed<GuideJournalPanel>();
        Game.Restart();
        Game.Robot.GoHome();
        // A camera given again by the lesson after the restart would show here as more than 3.
        Assert.Equal("3", Game.Read<HomePanel>("Top_Camera/Amount"));
    }

    [Fact]
    public void Dots_call_for_what_can_be_had_and_the_gift_of_a_full_page_is_shown()
    {
        Begin(new(Level: 12), isOn: true);
        OpenJournal();
        // A dot depends on the price: the one camera in hand pays for Small1 but not for Middle1.
        Assert.True(Game.Sees<JournalPanel>("Small1/Lock/BuyBtn/RedPoint"));
        Assert.False(Game.Sees<JournalPanel>("Middle1/Lock/BuyBtn/RedPoint"));
        // The box of an unfinished page only tells what it holds.
        Game.Tap<JournalPanel>("Box");
        Game.WaitFor<RewardTipPanel>();
        Game.Tap<HomeWithSwitchPanel>("Home");
        Game.WaitUntilClosed<JournalPanel>();
        // Spends the only camera, so the dot goes out. One more camera is the price of Small2 and
        // brings it back.
        Assert.True(Journal.TakePhotoById(1, PhotoType.Small, 1));
        Assert.False(Journal.CanShowJournalReddot());
        Journal.AddCameras(1, -1, 1);
        Assert.True(Journal.CanShowJournalReddot());

        Journal.UnlockAllJournalsAndPhotos();
        var coins = Items.GetCoinNum();
        OpenJournal();
        Game.Tap<JournalPanel>("Box");
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<JournalBoxPanel>();
        Assert.Equal(coins + 800, Items.GetCoinNum());

        // Every page has a place for each of its photos.
        for (var id = 10; id >= 1; id--)
        {
            // Gives the page time to turn before its places are tapped. The journal opened at page
            // 10, the last one, so the loop walks left down to page 1.
            Game.Run(0.5f);
            Assert.All(Model.GetSlots(id), slot => Assert.True(Game.CanTap<JournalPanel>($"{slot.Type}{slot.Index}/Unlock"), $"{id} {slot}"));
            if (id > 1) Game.Tap<JournalPanel>("PageLeftBtn");
        }
        Game.Tap<JournalPanel>("Small2/Unlock");
        Game.Tap<JournalPhotoPreviewPanel>("Close");
        Game.WaitUntilClosed<JournalPhotoPreviewPanel>();
    }

    [Fact]
    public void Wins_give_cameras_and_photos_cost_them()
    {
        Begin(new(Level: 26), isOn: true);
        // The reward follows the difficulty of the level, not its number: 36 gives less than 35.
        foreach (var (level, cameras) in new[] { (25, 1), (35, 3), (36, 1), (40, 5) })
        {
            var before = Journal.GetCameras();
            Journal.AddCamerasAfterGame(GameHelper.GetLevelDiff(level));
            Assert.Equal(before + cameras, Journal.GetCameras());
        }
        // The four wins give 1 + 3 + 1 + 5 = 10 cameras, so 12 means that this save began with 2.
        Assert.Equal("camera_change plus_minus=1, change_number=5, new_amount=12", analytics.Heard.Last(line => line.StartsWith("camera", StringComparison.Ordinal)));

        (int Journal, PhotoType Type, int Index, int Has, int Pays)[] tries =
        [
            (1, PhotoType.Big, 1, 4, 0),
            (1, PhotoType.Big, 1, 5, 5),
            (1, PhotoType.Big, 1, 5, 0), // taken before
            (3, PhotoType.Middle, 2, 9, 4),
            (3, PhotoType.Small, 3, 2, 2),
            (4, PhotoType.Small, 1, 9, 0), // its land is not reached
            (11, PhotoType.Small, 1, 9, 0),
            (1, (PhotoType)4, 1, 9, 0),
        ];
        foreach (var (journal, type, index, has, pays) in tries)
        {
            // Sets the amount outright, so no row depends on the cameras left by the one before.
            Items.ModifyItem(ItemId.Camera, has, sendEvent: false);
            var (coins, reports) = (Items.GetCoinNum(), Reports.Count());
            Assert.Equal(pays > 0, Journal.TakePhotoById(journal, type, index));
            // A refusal changes nothing. A purchase, as in the second row, leaves 5 - 5 = 0
            // cameras, adds 25 coins and sends one report.
            Assert.Equal((has - pays, coins + 5 * pays, reports + Math.Sign(pays)), (Journal.GetCameras(), Items.GetCoinNum(), Reports.Count()));
        }

        // Page 1 has four photos. Big1 was bought above and Small1 and Small2 are added here,
        // which makes 3/4; index 3 has no place on this page and must not count.
        foreach (var index in new[] { 1, 2, 3 }) Model.AddPhotoById(1, PhotoType.Small, index);
        Assert.Equal(0.75f, Model.GetJournalCompletionPercentage(1));
        Assert.False(Journal.ClaimJournalReward(1));
    }

    private void Begin(SavedGame save, bool isOn)
    {
        Switches.IsTravelJournal.Turn(isOn);
        // Replaces any BeforeStart already in the given save.
        Begin(save with { BeforeStart = () => analytics = ScriptedAnalytics.Install() });
    }

    /// <summary>
    /// Works only with the switch on, as the same tab otherwise opens LandPanel. It waits for a
    /// button that can be tapped, because an open panel may not take touches yet.
    /// </summary>
    private void OpenJournal()
    {
        Game.Robot.GoHome();
        Game.Tap<HomeWithSwitchPanel>("Landscapes");
        Game.WaitUntil("the journal", () => Game.CanTap<JournalPanel>("BtnDetail"));
    }
}
