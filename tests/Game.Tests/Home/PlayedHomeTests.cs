/*
 * Plays the home screen within the running game: Begin starts from a saved state, Game.Robot finds
 * its way through lessons and levels, and Game taps, waits and looks at panels. Switches are
 * turned before Begin, so the home screen comes up with them. Local functions such as Visit, Hear,
 * Expect and DoubleClick repeat one sequence for several panels and hold its checks. Choose
 * changes the language by way of the settings and is shared by two tests.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedHomeTests : PlayedTest
{
    [Fact]
    public void Without_tabs_the_tiles_lead_to_the_shelf_and_the_lands_and_back()
    {
        Switches.IsHomeSwitch.Turn(false);
        Begin(new(Level: 16) { UnseenLessons = ["guide_bookShelf"] });
        Game.WaitFor<GuideBookShelfPanel>();
        Game.Robot.GoOnUntil<SelectLevelPanel>();
        Assert.False(Game.IsOpen<BookShelfPanel>());
        Assert.True(Data<GuideData>().IsComplete("guide_bookShelf"));
        Game.Robot.GoHome();

        Visit<BookShelfPanel>("BookShelf/Tile");
        Visit<LandPanel>("CheckPointBtn/Tile");

        void Visit<T>(string tile) where T : AbstractPanel
        {
            // Coming back can leave the home screen locked for a while, so the next tile is tapped
            // once noTouch is cleared.
            Game.WaitUntil("calm", () => !Game.Find<HomePanel>()!.noTouch);
            Game.Tap<HomePanel>(tile);
            Game.Tap<T>("BackBtn");
            Game.WaitUntilClosed<T>();
        }
    }

    [Fact]
    public void Without_tabs_the_hint_at_found_words_lets_a_click_through()
    {
        Switches.IsHomeSwitch.Turn(false);
        Begin(new(Level: 16) { Prepare = () => Data<BookShelfData>().AddFindNewWords(1, "CAT") });
        Game.WaitUntil("the hint", () => Game.Sees<HomePanel>("BookWordClaimGuide"));
        var home = Game.Find<HomePanel>()!.Node;
        var hint = home.FindBelow("+BookWordClaimGuide")!;
        // The hint is laid over the settings button, so one tap at that place has to open the
        // settings and make the hint vanish.
        hint.Position = home.FindBelow("+SettingBtn")!.Position;
        Game.Run(1);
        Game.Host.Tap(hint);
        Game.WaitFor<SettingPanel>();
        Assert.False(hint.Active);
    }

    [Fact]
    public void A_level_of_one_language_is_not_played_in_another()
    {
        Begin(new(Level: 7) { Language = AllLanguage.Spanish });
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.WaitFor<SelectLevelPanel>();
        // Two quick taps open both.
        UIMgr.S.OpenPanel<ChangeLanguagePanel>();
        // The level popup that is open as well belongs to Spanish. After the change to English it
        // must be gone, or its level could be started in the wrong language.
        Game.Tap<ChangeLanguagePanel>("EnBtn");
        Game.Tap<ChangeLanguagePanel>("ConfirmBtn");
        Game.WaitUntilClosed<ChangeLanguagePanel>();
        Assert.False(Game.IsOpen<SelectLevelPanel>());
    }

    /// <summary>Each begins with the first levels, which a newcomer cannot leave before he has been taught.</summary>
    [Fact]
    public void Who_tries_another_language_finds_back_from_its_second_level()
    {
        Begin(new(Level: 2));
        Game.Robot.GoToLevel();
        // In the first language, level 2 still hides the settings and the score. Further down, the
        // same level in Spanish must show both, as the player needs the settings to get back.
        Assert.False(Game.Sees<GamePanel>("SettingBtn") || Game.Sees<GamePanel>("ScoreRoot"));
        Game.Robot.PlayLevel();
        GoOnTo(level: 3);
        // Quicker than the lesson, which then cannot go on.
        var play = Game.Find<GamePanel>()!;
        Game.Host.Tap(play.Board.GetMono(play.Run.Board.GetPlayable().Last()).Node);
        Game.Robot.PlayLevel();

        Choose("EsBtn");
        Game.Robot.WinLevel();
        GoOnTo(level: 2);
        Assert.True(Game.Sees<GamePanel>("SettingBtn") && Game.Sees<GamePanel>("ScoreRoot") && CardMono.ShowsScore);
        // The program begins with that level.
        Game.Restart();
        Game.WaitFor<GamePanel>();
        Choose("EnBtn");
        // English was left after level 3 had been played, so it goes on at 4, whatever was won in
        // Spanish.
        Assert.Equal(4, Data<LevelsData>().GetCurLevel());

        // The panel may still hold the former level or be busy, so the number and CanTouch are
        // both awaited.
        void GoOnTo(int level) => Game.WaitUntil($"level {level}", () => Game.Find<GamePanel>() is { } screen && screen.Run.level == level && screen.CanTouch());
    }

    [Fact]
    public void The_hand_leads_a_beginner_in_his_new_language_only()
    {
        // Progress is kept for each language: level 96 makes the player no beginner in Spanish,
        // while English still stands at 5.
        Begin(new(Level: 5) { Prepare = () => Data<LevelsData>().lanCurLevel[AllLanguage.Spanish] = 96 });
        foreach (var (language, isNew) in new[] { ("EsBtn", false), ("EnBtn", true) })
        {
            Choose(language);
            Game.Robot.GoHome();
            Assert.Equal(isNew, Game.Sees<HomePanel>("HandGuide/Hand"));
        }
    }

    private void Choose(string language)
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("SettingBtn");
        Game.Tap<SettingPanel>("LanBtn");
        Game.Tap<ChangeLanguagePanel>(language);
        Game.Tap<ChangeLanguagePanel>("ConfirmBtn");
        Game.WaitUntilClosed<ChangeLanguagePanel>();
    }

    [Fact]
    public void A_tap_is_heard_once()
    {
        Begin(new(Level: 30));
        Hear<HomePanel>("Box/Tile", "sound_1");
        Hear<BoxInfoPanel>("Close", "sound_2");
        Hear<HomePanel>("SettingBtn", "sound_1");

        void Hear<T>(string button, string sound) where T : AbstractPanel
        {
            Game.WaitUntil(button, () => Game.CanTap<T>(button));
            // Cleared just before the tap, so sounds of opening panels do not count. Single fails
            // when the click is missing as well as when it sounds twice.
            Game.Host.Sounds.Clear();
            Game.Tap<T>(button);
            Assert.Equal(sound, Assert.Single(Game.Host.Sounds, name => name is "sound_1" or "sound_2"));
        }
    }

    [Fact]
    public void What_is_due_at_once_comes_one_after_another()
    {
        Begin(new(Level: 30)
        {
            UnseenLessons = [nameof(RatePanel), "guide_bookShelf", "guide_Shop"],
            Prepare = () => Data<GameData>().SetCanShowNewSpecialCard((int)CardType.Silver, false),
        });
        Expect<NewSpecialCardPanel>();
        Expect<RatePanel>();
        Expect<GuideBookShelfPanel>();
        // That lesson leads on to a level, so the next one waits for the next arrival.
        Game.Robot.GoHome();
        Game.Find<HomePanel>()!.HomeRefreshAnim();
        Expect<GuideShopPanel>();

        void Expect<T>() where T : AbstractPanel
        {
            Game.Robot.GoOnUntil<T>();
            // Of the panels that come up by themselves just one may be open, so the others have to
            // wait instead of lying beneath it. The lessons are counted as HomeGuide.
            Assert.Single(UIMgr.S.activePanelInfoList, panel => panel.abstractPanel is NewSpecialCardPanel or RatePanel or HomeGuide);
        }
    }

    [Fact]
    public void The_tip_of_a_tile_does_not_stay_over_a_screen_that_opens_after_it()
    {
        Begin(new(Level: 16));
        Game.Tap<HomePanel>("IslandRush/Tile");
        Game.WaitFor<GameTipPanel>();
        // Shows that the tip is still there after 0.3 when nothing else opens, so that its end
        // below can be put down to the settings.
        Game.Run(0.3f);
        Assert.True(Game.IsOpen<GameTipPanel>());
        UIMgr.S.OpenPanel<SettingPanel>();
        Game.WaitFor<SettingPanel>();
        Game.Step(2);
        Assert.False(Game.IsOpen<GameTipPanel>());
    }

    [Fact]
    public void A_double_click_neither_closes_what_it_opens_nor_presses_what_it_uncovers()
    {
        Begin(new(Level: 60));
        Open<EndlessBoxPanel>("EndlessBox/Tile");
        // Below this one lies the way to the cloud copy.
        Leave<EndlessBoxPanel>("CloseBtn");
        Open<TourGiftPanel>("TourGiftBtn/Tile");
        Leave<TourGiftPanel>("Sheet/Close");
        Open<GameTipPanel>("DaiyChallenge/Tile");

        void Open<T>(string tile) where T : AbstractPanel
        {
            DoubleClick<HomePanel>(tile);
            Assert.True(Game.IsOpen<T>(), tile);
        }

        void Leave<T>(string cross) where T : AbstractPanel
        {
            DoubleClick<T>(cross);
            Assert.True(UIMgr.S.IsBackHomePanel(), cross);
        }

        void DoubleClick<T>(string part) where T : AbstractPanel
        {
            Game.Tap<T>(part);
            Game.Run(0.15f);
            // The second tap goes to the same spot, not to the same button, so it hits whatever
            // lies there 0.15 later. The longer run after it lets a wrongly opened or closed panel
            // show itself.
            Game.Host.Tap(Game.Host.Engine.Pointer.Position);
            Game.Run(1);
        }
    }

    [Fact]
    public void The_longer_tutorial_teaches_the_pile_and_the_stars_to_their_ends()
    {
        Switches.IsNewGuide.Turn(true);
        Begin(SavedGame.None);
        // The numbers in the panel names are not levels: Guide5_BPanel comes at level 4 and
        // Guide3_BPanel at level 10.
        Game.Robot.PlayUntil<Guide5_BPanel>();
        Assert.Equal(4, Data<LevelsData>().GetCurLevel());
        // Left alone, the lesson must wait for the player instead of closing.
        Game.Run(2);
        Assert.True(Game.IsOpen<Guide5_BPanel>());

        Game.Robot.PlayUntil<Guide3_BPanel>();
        Assert.Equal(10, Data<LevelsData>().GetCurLevel());
        Game.Robot.PlayUntil<SettlePanel>();
        Assert.True(Data<GuideData>().IsComplete("Bguide_start3"));
        Game.Robot.GoHome();
        Assert.Equal(11, Data<LevelsData>().GetCurLevel());
    }
}
