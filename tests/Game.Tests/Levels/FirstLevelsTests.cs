using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The first levels have no boosters and no pile to help with a board that the player's own words have spoilt.</summary>
public sealed class FirstLevelsTests : PlayedTest
{
    private LevelRun Run => Game.Find<GamePanel>()!.Run;

    /// <summary>Nobody helps a newcomer with letters that are left behind it.</summary>
    [Theory]
    [InlineData(AllLanguage.English, "GO FUN")]
    [InlineData(AllLanguage.Spanish, "DE PAN")]
    [InlineData(AllLanguage.Portuguese, "DE OLA")]
    public void The_first_level_is_won_with_the_words_of_its_lesson(AllLanguage language, string words)
    {
        Begin(SavedGame.None with { Language = language });
        WinFirstLevel(words);
    }

    /// <summary>Who has had the lesson in another language is not led to its words.</summary>
    [Fact]
    public void Other_words_in_the_first_level_earn_all_stars_too()
    {
        Begin(new(1) { Language = AllLanguage.Portuguese, Prepare = () => Data<GuideData>().Complete("Bguide_start1") });
        WinFirstLevel("DOE LA");
    }

    /// <summary>After these words there is one to play, if only one that hardly anybody knows. So the level goes on, and can be begun anew.</summary>
    [Theory]
    [InlineData(AllLanguage.Spanish, 2, "EY PE")]
    [InlineData(AllLanguage.Spanish, 2, "RE")]
    [InlineData(AllLanguage.Portuguese, 4, "CROL UE")]
    [InlineData(AllLanguage.English, 3, "WORD")]
    [InlineData(AllLanguage.Portuguese, 5, "NOITE")]
    public void A_spoilt_board_can_be_begun_anew_for_nothing(AllLanguage language, int level, string words)
    {
        Begin(new(level) { Language = language });
        Game.Robot.GoToLevel();
        var (run, coins) = (Run, Items.GetCoinNum());
        Assert.False(Game.Sees<GamePanel>("RestartBtn"));
        foreach (var word in words.Split(' ')) Play(word);
        Game.Robot.GoOnUntil("the end of a lesson", () => Game.CanTap<GamePanel>("RestartBtn"));
        Game.Run(6);
        Assert.Equal((run, false), (Run, Game.Sees<GamePanel>("AddBtn")));
        if (level < 5) Assert.Empty(run.Board.Extra.leftCardStack.Concat(run.Board.Extra.rightCardStack));

        Game.Tap<GamePanel>("RestartBtn");
        Game.Tap<RestartPanel>("PayBtn");
        Game.WaitUntil("the new deal", () => Run != run && Game.Find<GamePanel>()!.CanTouch());
        Assert.Equal((level, coins, false), (Run.level, Items.GetCoinNum(), Game.Sees<GamePanel>("RestartBtn")));
    }

    /// <summary>Somebody who goes on in another language brings them along.</summary>
    [Theory]
    [InlineData(3, "WORD")]
    [InlineData(4, "EGG")]
    [InlineData(5, "EXTRA")]
    public void A_lesson_is_begun_anew_without_harm_to_streak_and_race(int level, string word)
    {
        Begin(new(level) { Prepare = () =>
        {
            PlayerArchitecture.S.GetSystem<FeatureSystem>().UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
            Data<GameData>().SetFullStarLevels(2);
            PlayerArchitecture.S.GetSystem<IslandRushSystem>().StartParticipation();
        } });
        var coins = Items.GetCoinNum();
        Game.Robot.GoToLevel();
        Play(word);
        Game.Robot.GoOnUntil("the end of a lesson", () => Game.CanTap<GamePanel>("RestartBtn"));
        var run = Run;
        Game.Tap<GamePanel>("RestartBtn");
        if (level > LevelRun.LastLessonLevel)
        {
            Game.Tap<RestartGamePanel>("ReStartBtn");
            Game.WaitFor<RestartScoutPanel>();
            return;
        }
        Game.Tap<RestartPanel>("PayBtn");
        Game.WaitUntil("the new deal", () => Run != run && Game.Find<GamePanel>()!.CanTouch());
        Assert.Equal((2, true, true), (Data<GameData>().fullStarLevels, PlayerArchitecture.S.GetSystem<IslandRushSystem>().IsParticipating(), Run.joinIslandRush));
        // The streak has given its gift once, without the cards for which there is no pile.
        Assert.Equal((2, coins + 25, 0), (Run.Progress.joinScoutGiftGrade, Items.GetCoinNum(), Run.Board.Extra.leftCardStack.Count));
    }

    private void WinFirstLevel(string words)
    {
        Game.Robot.GoToLevel();
        foreach (var word in words.Split(' ')) Play(word);
        Assert.Equal((2, LevelStars.All), (Data<LevelsData>().GetCurLevel(), Data<LevelsData>().GetLevelDataInfo(1)?.Star));
    }

    /// <summary>As he knows the word, a lesson may lead him to it.</summary>
    private void Play(string word)
    {
        var (screen, tray) = (Game.Find<GamePanel>()!, Run.Board.Grid.selectCards);
        foreach (var letter in word)
        {
            CardMono? next = null;
            Game.Robot.GoOnUntil($"{letter} of {word}", () => (next = Run.Board.GetPlayable().Where(card => card.data.word == $"{letter}")
                .Select(screen.Board.GetMono).FirstOrDefault(card => card.IsCanClick && Sight.FindAim(card.Node) != null)) != null);
            var taken = tray.Count;
            Game.Tap(next!.Node);
            Game.WaitUntil($"{letter}", () => tray.Count > taken);
        }
        Game.Robot.GoOnUntil("the button", () => Game.CanTap<GamePanel>("SubmitBtn"));
        Game.Tap(screen.Submit.Node);
        Game.WaitUntil(word, () => Run.Progress.submitWordList.Contains(word));
    }
}
