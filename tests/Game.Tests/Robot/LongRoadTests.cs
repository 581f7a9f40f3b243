/*
 * Lets the robot win level after level from an empty save and compares the records on disk with
 * the run after each one. Within a level the order matters: the coins are noted when the run
 * begins, the robot wins it, and only then are the files read. The game is restarted now and then,
 * so that later levels also build on reloaded data.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The way of a new player, from an empty data folder through the first levels.</summary>
public class LongRoadTests : PlayedTest
{
    /// <summary>
    /// With 60 levels the game restarts after 15, 30 and 45, but not after the last one.
    /// </summary>
    private const int LevelsBetweenStarts = 15;

    [Theory]
    [InlineData(AllLanguage.English, 60)]
    [InlineData(AllLanguage.Spanish, 20)]
    [InlineData(AllLanguage.Portuguese, 20)]
    public void Level_after_level_can_be_played(AllLanguage language, int levels)
    {
        Begin(SavedGame.None with { Language = language });
        for (var level = 1; level <= levels; level++)
        {
            var coins = 0;
            var robot = new Robot(Game.Host);
            // Noted at the beginning of the run, since what the player spends and wins during it
            // changes the count.
            robot.Began += _ => coins = Items.GetCoinNum();
            var run = robot.WinLevel();

            var record = ReadSave<LevelsData>();
            var result = record.GetLevelDataInfo(level);
            Assert.Equal((language, level, level + 1), (record.configLanguage, run.level, record.GetCurLevel()));
            Assert.Equal(LevelStars.Count(level, run.score, run.scoreSum), result?.Star);
            // The balance has to add up: coins at the beginning, less what the run cost, plus the
            // bonus if it was received.
            Assert.Equal(coins - run.Progress.costCoinNum + (result!.ReceiveBonus ? GlobalVar.BonusReward : 0), Items.GetCoinNum());
            Assert.Equal(Items.GetCoinNum(), ReadSave<ItemData>().GetItemNum(ItemId.Coin));
            // A won level may leave no half-played board behind, or the next start would have
            // something to resume.
            Assert.Null(record.GetSaveData());
            if (level % LevelsBetweenStarts == 0 && level < levels) Game.Restart();
        }
    }

    /// <summary>A record as it lies in its file.</summary>
    private T ReadSave<T>() where T : IDataClass
    {
        // Gives the game time to write its changes before the file is read.
        Game.Run(0.5f);
        var name = typeof(T).FullName!;
        return (T)SaveDataMgr.S.ReadRecord(name, File.ReadAllBytes(Path.Combine(SaveDataMgr.Folder, name)))!;
    }
}
