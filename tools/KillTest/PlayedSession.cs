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

    private const int VeteranLevels = 3000;

    /// <summary>Makes the save that of a player with so many results that they are written beside the game.</summary>
    public static void MakeVeteran(string folder)
    {
        using var host = new HeadlessHost(folder);
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        for (var level = 1; level <= VeteranLevels; level++) levels.SetData(level, 3, bonus: true, win: true, costExtraNum: 0, test: true);
        SaveDataMgr.S.ReleaseInstance();
    }

    /// <param name="folder">The player's.</param>
    /// <param name="isPaced">A frame takes as long as on a display; otherwise the game does little else than save.</param>
    public static void Run(string folder, bool isPaced)
    {
        using var host = new HeadlessHost(folder);
        var time = Stopwatch.StartNew();
        for (var step = Progress.Load().Player + 1; time.Elapsed < Longest; step++)
        {
            Play(step);
            host.Step();
            if (isPaced) Thread.Sleep(TimeSpan.FromSeconds(HeadlessHost.FrameSeconds));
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
