using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>Jumping over levels and playing boards out of turn.</remarks>
public sealed partial class UniversalTest
{
    private const int BonusCoins = 40, LastGroupNumber = 9;

    [ABTestBtn]
    private static void 清关卡存档() => RunStore.DropLevel();

    /// <summary>To the typed level, without stars.</summary>
    [ABTestBtn(BtnColor.Yellow)]
    private void 裸跳()
    {
        if (PassLevelsBelowNumber(level => Levels.SetData(level, star: 0, bonus: false, win: true, costExtraNum: -1, test: true)) is not { } last) return;
        Data<LandData>().SetCurBg(this.GetSystem<LandSystem>().GetCurBgIdByCurLevel());
        EnumEventSystem.S.Send(EventID.RefreshBg);
        new LevelPass(last).Send();
    }

    /// <summary>To the typed level, with every star and bonus on the way.</summary>
    [ABTestBtn(BtnColor.Yellow)]
    private void 满跳()
    {
        if (PassLevelsBelowNumber(WinAndCollect) is { } last) new LevelPass(last).Send();

        void WinAndCollect(int level)
        {
            WinFully(level);
            if (Levels.GetHasReceive(level)) return;
            Levels.SetHasReceive(level);
            Items.AddItem(ItemId.Coin, BonusCoins, ItemReason.Gift);
        }
    }

    [ABTestBtn]
    private static void 下一关()
    {
        var level = Levels.GetCurLevel();
        WinFully(level);
        new LevelPass(level).Send();
    }

    /// <summary>Plays the board of the typed name.</summary>
    [ABTestBtn]
    private void 定制关卡测试()
    {
        var name = inputField.Value;
        if (name == "" || TextAssets.Read(name) is not { Length: > 0 } text) return;
        var config = new LevelConfig { id = 107, levelConfigName = name, wordScoreValue = 500, bonusType = 1, bonusNum = "700", extraNum = 5 };
        var deal = this.GetSystem<LevelSystem>().FillGridData(LayoutText.Read(text));
        GameUIHelper.OpenGamePanel(config, deal, method: 1, GamePlayType.Normal, () => EnumEventSystem.S.Send(EventID.GameStart));
    }

    [ABTestBtn(BtnColor.Blue)]
    private void 设置组号()
    {
        if (Number is < 0 or > LastGroupNumber)
        {
            Log.logRed("组号不合法");
            return;
        }
        Data<HotFixData>().SetGroupNum(Number);
        Data<HotFixData>().CheckGroupByGroupNum();
    }

    [ABTestBtn]
    private void 自检() => new GameSearchHelper(this.GetModel<WordMapModel>(), TableMgr.S.tableCfg).SearchGridData();

    /// <summary>The win streak's grade as a new player has it.</summary>
    [ABTestBtn]
    private static void 重置数据()
    {
        Player.SetFullStarLevels(1);
        Player.lastFullStarLevel = 0;
    }

    private static void WinFully(int level) => Levels.SetData(level, LevelStars.All, bonus: true, win: true, costExtraNum: 0, test: true);

    /// <summary>The last level that was passed; null when the jump is refused: every level on the way gets a record.</summary>
    private int? PassLevelsBelowNumber(Action<int> pass)
    {
        var target = Number;
        if (target > Levels.GetMaxLevel())
        {
            Log.logRed($"No jump leads beyond level {Levels.GetMaxLevel()}.");
            return null;
        }
        for (var level = 1; level < target; level++) pass(level);
        GuideHelper.ForceSkipGuide();
        return target - 1;
    }
}
