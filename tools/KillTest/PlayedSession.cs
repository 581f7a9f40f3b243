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
    public static void Run(string folder)
    {
        using var host = new HeadlessHost(folder);
        for (var step = Progress.Load().Lowest + 1; ; step++)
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
