using System.Diagnostics;
using System.Globalization;
using Cardwise.Host;
using MainGame;

namespace Cardwise.KillTest;

/// <summary>
/// A game that is played without a window until someone kills it. In every frame something happens to several records, and
/// what the player then sees is told on the console.
/// </summary>
public static class PlayedSession
{
    /// <summary>Should nobody come to kill the game, it ends on its own.</summary>
    private static readonly TimeSpan Longest = TimeSpan.FromMinutes(1);

    public static void Run(string folder)
    {
        using var host = new HeadlessHost(folder);
        var time = Stopwatch.StartNew();
        for (var step = Progress.Load().Lowest + 1; time.Elapsed < Longest; step++)
        {
            Play(step);
            host.Step();
            Console.WriteLine(step);
        }
    }

    private static void Play(int step)
    {
        SaveDataMgr.S.GetData<ItemData>().ModifyItem(ItemId.Star, step, sendEvent: true);
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        levels.SetMaxScore(1, step);
        levels.SetSaveData(new LevelSaveData { level = 1, score = step, submitWordList = [.. Enumerable.Repeat("WORD", step % 100)] });

        SaveDataMgr.S.GetGameData().SetUserId(step.ToString(CultureInfo.InvariantCulture));
        var shop = SaveDataMgr.S.GetData<ShopData>();
        while (shop.buyCount < step) shop.AddConsumptionAmount(1);
    }
}
