using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Slides an offer onto a free place of the board when the player could use some help: a wild card, more cards or coins, for
/// a film. What nobody taps leaves again.
/// </summary>
public sealed class GamePanel_AdHelp : MyBehaviour
{
    private const float OfferSeconds = 10;
    private const float CheckSeconds = 2;
    private const float Outside = 300;
    private const float BuyerPrice = 3;
    private static readonly Vector2 Place = new(168, 262);

    [Bound] private readonly MyButton root = null!;
    [Bound] private readonly Image icon = null!;

    private GamePanel panel = null!;
    private OfferLimits limits = null!;
    private OfferKind shown;
    private Vector2 entrance;
    private float noSubmitTime;
    private float sinceCheck;
    private float age;
    private bool isRefused;

    private static GlobalVarConfig Numbers => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>();

    private LevelRun Run => panel.Run;

    private bool IsUnlocked => Run.gamePlayType != GamePlayType.Demo && GamePanel.Levels.GetCurLevel() >= Numbers.GetInt("gameAds_UnlockAdsLevel");

    public void Init(GamePanel owner)
    {
        PageBinding.Bind(this);
        panel = owner;
        root.AddListener(OnBtn);
        panel.RegisterEvent(EventID.CardEvent_WordSubmitSuccess, (_, _) => noSubmitTime = 0);
        panel.RegisterEvent(EventID.ItemNumChange, (_, args) =>
        {
            if (ListHelper.TryGet(args, 0, 0) == ItemId.Coin && ListHelper.TryGet(args, 2, 0) < Numbers.GetInt("gameAds_CoinValue")) TryTrigger(OfferKind.Coins);
        });
        panel.RegisterEvent(EventID.ExtraAddBtnDisplay, (_, args) =>
        {
            if (ListHelper.TryGet(args, 0, false) && Run.Board.Extra.addCount >= Numbers.GetInt("gameAds_ExtraTimes")) TryTrigger(OfferKind.Cards);
        });
    }

    /// <summary>Another run has begun.</summary>
    public void ResetTrigger()
    {
        limits = new OfferLimits(Run);
        (shown, noSubmitTime, sinceCheck, isRefused) = (OfferKind.None, 0, 0, false);
        root.Node.Active = false;
    }

    public void Tick(float seconds)
    {
        if (shown != OfferKind.None)
        {
            age += seconds;
            if (age >= OfferSeconds) Withdraw();
            return;
        }
        noSubmitTime += seconds;
        sinceCheck += seconds;
        if (sinceCheck < CheckSeconds || noSubmitTime < Numbers.GetInt("gameAds_WildSecond")) return;
        sinceCheck = 0;
        var grid = Run.Board.Grid;
        if (grid.GetProgress() * 100 >= Numbers.GetInt("gameAds_WildPercent") && grid.GetCanShowNomarlCards().Count > 0) TryTrigger(OfferKind.WildCard);
    }

    private void TryTrigger(OfferKind kind)
    {
        if (shown != OfferKind.None || isRefused || !panel.CanTouch() || !IsUnlocked || !limits.Allows(kind)) return;
        if (Run.Board.Grid.GetEmptyPosData(Node.Size, Place) is not { } place) return;
        (shown, age) = (kind, 0);
        limits.Count(kind);
        icon.SpriteName = kind switch
        {
            OfferKind.WildCard => "booster-wild",
            OfferKind.Cards => "card-back-extra",
            _ => "coin",
        };
        entrance = place.pos + new Vector2(place.direction == 1 ? -Outside : Outside, 0);
        root.Node.KillTweens();
        root.Node.LocalPosition = entrance;
        root.Node.Active = true;
        root.Node.MoveLocalTo(place.pos, 0.8f).SetEase(Ease.OutBack);
        AudioHelper.PlaySoundByName("ad_card_trigger");
        Report("reward_ad_trigger", ("ad", GameAdMgr.S.HasRewardAd() ? 1 : 0));
    }

    /// <summary>Who buys things is not asked again in this level.</summary>
    private void Withdraw()
    {
        isRefused = SaveDataMgr.S.GetData<IAPSaveData>().totalPurchasePrice >= BuyerPrice;
        root.Node.MoveLocalTo(entrance, 0.5f).SetEase(Ease.InBack).OnComplete(() => root.Node.Active = false);
        End();
    }

    private void End()
    {
        limits.CountEnd(shown);
        shown = OfferKind.None;
    }

    private void OnBtn()
    {
        if (shown == OfferKind.None) return;
        var (kind, run) = (shown, Run);
        Report("reward_ad_click");
        if (GameAdMgr.S.ShowReward(isEarned => OnWatched(run, kind, isEarned))) Report("reward_ad_show_succeed");
    }

    private void OnWatched(LevelRun run, OfferKind kind, bool isEarned)
    {
        if (!isEarned) return;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdAdHelp();
        Report("reward_ad_reward");
        panel.Reports.ReportRewardAd(6 + (int)kind);
        var from = root.Node.Position;
        if (shown == kind)
        {
            root.Node.Active = false;
            End();
        }
        new OfferGift(panel, run).Give(kind, from).Forget();
    }

    private void Report(string name, params (string, object?)[] more) =>
        panel.Reports.SendShort(name, [("type", (int)shown), ("times", limits.Total), .. more]);
}
