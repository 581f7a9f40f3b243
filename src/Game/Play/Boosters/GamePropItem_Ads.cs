/*
 * Offers a film in exchange for an ad multiplier, and shows by a grey icon when the offer does not
 * stand. Init binds the button and Begin hands over each run; a tap passes the checks in OnBtn,
 * and OnWatched sends UseItem once the film is earned. The run it stores in usedIn is what closes
 * the offer for the rest of that run.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Turns a card into a multiplier for a film, once in a level. The bar has no room for it, so its layout keeps it hidden.</summary>
public sealed class GamePropItem_Ads : MyBehaviour
{
    private const int AdType = 6;

    [Bound(".")] private readonly MyButton btn = null!;
    [Bound] private readonly Image icon = null!;

    private BoosterTip tip = null!;
    private LevelRun? run, usedIn;

    private bool HasCard => run!.Board.Grid.GetAdMultipleCards().Count > 0;

    public void Init()
    {
        PageBinding.Bind(this);
        tip = new(Node);
        btn.AddListener(OnBtn);
    }

    /// <summary>Another run has begun.</summary>
    public void Begin(LevelRun newRun) => run = newRun;

    /// <summary>
    /// Before Begin both fields are null and so equal, which keeps HasCard from reading a missing
    /// run.
    /// </summary>
    protected override void OnFixedStep() => icon.IsGrey = usedIn == run || !HasCard;

    private void OnBtn()
    {
        if (run is not { TakesTaps: true } played || usedIn == run) return;
        if (!HasCard)
        {
            tip.Show(I18NMgr.GetCurStr(LanguageDefine.Ad_No_Cards_Available));
            return;
        }
        Report(played, GameReportEvents.extra_multiple_card_click);
        if (GameAdMgr.S.ShowReward(isEarned => OnWatched(played, isEarned))) Report(played, GameReportEvents.extra_multiple_card_show_succeed);
    }

    private void OnWatched(LevelRun played, bool isEarned)
    {
        // The film ends later than the tap, so the run captured then is the one that counts, and
        // if it is over by now nothing is given.
        if (!isEarned || played.IsOver) return;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdOhter();
        new UseItem(ItemId.AdMultiplier).Send();
        usedIn = played;
        played.Reports.SendShort(GameReportEvents.ingame_reward_ad, ("ad_type", AdType), ("progress", played.Board.Grid.GetProgress()));
        Report(played, GameReportEvents.extra_multiple_card_reward);
    }

    private static void Report(LevelRun played, string name) =>
        PlayReports.Report(name, [("Level_Num", played.level), ("Language", WordHelper.GetConfigLanguage().ToString())]);
}
