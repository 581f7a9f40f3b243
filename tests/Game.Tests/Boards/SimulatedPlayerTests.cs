/*
 * Compares the word source of the simulated players with the game's own WordMapModel, and then
 * lets simulated beginners play the early levels to see how often they get stuck. The first test
 * gives the second its worth: results of simulated games say something about the game only if both
 * sides know the same words.
 */
using Cardwise.Boards;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What the players who judge the boards know and are told. It has to be what a real player meets.</summary>
public class SimulatedPlayerTests
{
    [Theory]
    [InlineData(AllLanguage.English, "AB$")]
    [InlineData(AllLanguage.Spanish, "ME$A")]
    [InlineData(AllLanguage.Portuguese, "ME$A")]
    public void Simulated_players_have_the_words_and_the_help_of_the_game(AllLanguage language, string pattern)
    {
        var game = new WordMapModel(new NewPlayer(language), TableMgr.S.tableCfg, WordAssets.ReadText, new Random(5));
        var lexicon = new WordPool(WordLanguage.Of(language).Prefix);

        // Both sides get a generator with the same seed, so even the twenty random words must
        // agree, which holds only if both draw in the same way.
        var simulated = lexicon.PlayWith(new Random(5));

        Assert.DoesNotContain(lexicon.AllWords.Texts, word => game.GetTrueWords(word).Count == 0);
        Assert.Equal(Ask(game), Ask(simulated));

        // The markers "common" and "long" keep the lists apart; without them a word that slipped
        // from one list into the next could go unnoticed.
        IEnumerable<string> Ask(IBoardWords words) =>
        [
            .. words.GetTrueWords(pattern), "common", .. words.GetTrueCommonWords(pattern), "long", .. words.GetExtraLongWords(pattern),
            $"{words.IsEnglish}", .. words.GetMaxScoreWord(["A", "X", "N"], 2), .. Enumerable.Range(0, 20).Select(_ => words.GetRandomWordByDiff([])),
        ];
    }

    [Theory]
    [InlineData("EN", 0.25)]
    [InlineData("ES", 0.3)]
    [InlineData("PT", 0.25)]
    public void Who_has_just_learned_to_play_wins_most_games(string language, double mostStuck)
    {
        var pool = new WordPool(language);
        // Gives one share of stuck games for each level. Their average has the limit of the
        // language, and no single level may exceed 0.4, so a hard one cannot hide behind easy
        // ones.
        var stuck = Stage.Range(language, Lesson.ExtraPile, Wish.LastLevelOfBeginners)
            .Select(level => new Trial(BoardFiles.Read(level), level, pool, Habit.Beginner, seed: 900).PlayUpTo(300).Stuck).ToList();

        Assert.InRange(stuck.Average(), 0, mostStuck);
        Assert.All(stuck, share => Assert.InRange(share, 0, 0.4));
    }
}
