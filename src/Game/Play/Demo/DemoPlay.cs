/*
 * Starts a demo game: it gives the player progress and items, prepares a deal and opens the play
 * screen on it. Open equips the player first, then takes the deal held by GameEditorConfig or
 * builds a sample, and adjusts the level's settings before passing both on. The returned task
 * completes in the screen's callback, after the demo panel has been requested.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Opens the board of <see cref="GameEditorConfig"/> for a player who has seen everything and lacks nothing.</summary>
internal static class DemoPlay
{
    private const int PlayerLevel = 1007;
    private const int Level = 999;
    private const int Method = 999;

    /// <summary>Over when the play screen is open.</summary>
    public static Task Open()
    {
        EquipPlayer();
        // A sample is stored in the singleton too, so a later call goes on with the same deal.
        var deal = GameEditorConfig.S.saveGridData ??= CreateSample();
        Log.i($"试玩题版名: {deal.name}");
        deal.data = LevelSystem.SortCardByPosition(deal.data);
        var config = PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(Level);
        (config.bonusType, config.bonusNum, config.extraNum) = ((int)BonusGoalType.Submit, "999", 8);
        var opened = new TaskCompletionSource();
        GameUIHelper.OpenGamePanel(config, deal, Method, GamePlayType.Demo, callBack: () =>
        {
            UIMgr.S.OpenPanel<GameDemoPanel>();
            // SetResult throws on a task that is already complete, so the callback may run only
            // once per call.
            opened.SetResult();
        });
        return opened.Task;
    }

    private static void EquipPlayer()
    {
        GamePanel.Levels.SetCurLevel(PlayerLevel, test: true);
        GamePanel.Guides.CompleteAllGuide();
        var items = PlayerArchitecture.S.GetModel<ItemModel>();
        items.ModifyItem(ItemId.Coin, 99999999, sendEvent: true);
        foreach (var booster in (int[])[ItemId.Wild, ItemId.Hammer, ItemId.Shuffle]) items.ModifyItem(booster, 99, sendEvent: true);
    }

    private static GridData CreateSample()
    {
        return new()
        {
            uid = "demodeal", name = "QOPNB", data = [Card(101, -151.000183f, -163), Card(102, 229.999817f, 243), Card(103, 247.999817f, -163)],
            cardMap = new() { [1] = 103 }, wordExtraDatas = [""], wordScoreValue = 3, bounsNum = "0",
        };

        static CardData Card(int id, float x, float y) => new(layer: 1, x, y, "", CardType.Normal, "", id, LetterRule.Difficulty);
    }
}
