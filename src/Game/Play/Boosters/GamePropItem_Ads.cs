using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Turns a card into a multiplier for a film, once in a level. The bar has no room for it, so its layout keeps it hidden.</summary>
public sealed class GamePropItem_Ads : MyBehaviour
{
    private const int AdType = 6;

    [Bound(".")] private readonly MyButton btn = null!;
    [Bound] private readonly Image icon = null!;

    private GamePanel panel = null!;
    private BoosterTip tip = null!;
    private LevelRun? usedIn;

    private bool HasCard => panel.Run.Board.Grid.GetAdMultipleCards().Count > 0;

    public void Init(GamePanel owner)
    {
        PageBinding.Bind(this);
        (panel, tip) = (owner, new(Node));
        btn.AddListener(OnBtn);
    }

    protected override void OnFixedStep() => icon.IsGrey = usedIn == panel.Run || !HasCard;

    private void OnBtn()
    {
        var run = panel.Run;
        if (!panel.CanTouch() || usedIn == run) return;
        if (!HasCard)
        {
            tip.Show(I18NMgr.GetCurStr(LanguageDefine.Ad_No_Cards_Available));
            return;
        }
        Report(GameReportEvents.extra_multiple_card_click);
        if (GameAdMgr.S.ShowReward(isEarned => OnWatched(run, isEarned))) Report(GameReportEvents.extra_multiple_card_show_succeed);
    }

    private void OnWatched(LevelRun run, bool isEarned)
    {
        if (!isEarned || run.IsOver) return;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdOhter();
        EnumEventSystem.S.Send(EventID.UseItem, ItemId.AdMultiplier);
        usedIn = run;
        panel.Reports.SendShort(GameReportEvents.ingame_reward_ad, ("ad_type", AdType), ("progress", run.Board.Grid.GetProgress()));
        Report(GameReportEvents.extra_multiple_card_reward);
    }

    private void Report(string name) =>
        PlayReports.Report(name, [("Level_Num", panel.Run.level), ("Language", WordHelper.GetConfigLanguage().ToString())]);
}
