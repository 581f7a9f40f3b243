using Xunit;
using ZendaFramework;

namespace MainGame.Tests.Robot;

/// <summary>The way of a new player, from an empty data folder through the first levels.</summary>
public class LongRoadTests
{
    private const int LevelsBetweenStarts = 15;

    [Theory]
    [InlineData(AllLanguage.English, 60)]
    [InlineData(AllLanguage.Spanish, 20)]
    [InlineData(AllLanguage.Portuguese, 20)]
    public void Level_after_level_can_be_played(AllLanguage language, int levels)
    {
        using var robot = new Robot(language);
        for (var level = 1; level <= levels; level++)
        {
            robot.GoToLevel();
            var (run, coins) = robot.PlayLevel();

            var record = robot.ReadSave<LevelsData>();
            var result = record.GetLevelDataInfo(level);
            Assert.Equal((language, level, level + 1), (record.configLanguage, run.level, record.GetCurLevel()));
            Assert.Equal(LevelStars.Count(level, run.score, run.scoreSum), result?.Star);
            Assert.Equal(coins - run.Progress.costCoinNum + (result!.ReceiveBonus ? GlobalVar.BonusReward : 0), Robot.Coins);
            Assert.Equal(Robot.Coins, robot.ReadSave<ItemData>().GetItemNum(ItemId.Coin));
            Assert.Null(record.GetSaveData());
            if (level % LevelsBetweenStarts == 0 && level < levels) robot.Restart();
        }
    }
}
