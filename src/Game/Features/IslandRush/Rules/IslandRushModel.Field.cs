using TableDataConfig;

namespace MainGame;

/// <remarks>How the field thins out, and what that leaves for each winner.</remarks>
public sealed partial class IslandRushModel
{
    private const int UsualPool = 5000;

    /// <summary>A run keeps the row of the level at which it began.</summary>
    public IslandRushConfigClass? GetIslandRushConfig()
    {
        var level = Record.activityStartLevel == 0 ? CurLevel : Record.activityStartLevel;
        var rows = TableMgr.S.tableCfg.GetDataConfig<IslandRushConfig>().data.Values;
        return rows.FirstOrDefault(row => row.lv_lastnum == level % 10) ?? rows.FirstOrDefault();
    }

    public int GetTotalCoinPool() => GetIslandRushConfig()?.total ?? UsualPool;

    public int CalculateRemainingBots(int levelPassed, IslandRushConfigClass? row)
    {
        int[][] steps = row == null ? [] : [row.remains1, row.remains2, row.remains3, row.remains4, row.remains5, row.remains6, row.remains7];
        return Draw(steps.ElementAtOrDefault(levelPassed - 1)) ?? Record.remainingBots;
    }

    /// <summary>With some luck fewer arrive, and each gets more.</summary>
    public int CalculateFinalRemainingPlayers(IslandRushConfigClass? row)
    {
        if (row == null) return 1;
        var isLucky = Luck.Next(1, 101) <= row.prize_para;
        return (isLucky ? Draw(row.prize_remains) : null) ?? Draw(row.remains8) ?? 1;
    }

    public int CalculateRewardCoins(int successfulPlayers, IslandRushConfigClass? row) =>
        successfulPlayers < 1 || row == null ? 0 : (int)MathF.Ceiling((float)row.total / successfulPlayers);

    private int? Draw(int[]? range) => range is [var fewest, var most, ..] ? Luck.Next(fewest, most + 1) : null;
}
