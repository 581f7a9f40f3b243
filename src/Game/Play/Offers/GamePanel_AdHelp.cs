using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Slides an offer onto a free place of the board when the player could use some help: a wild card, more cards or coins, for
/// a film. What nobody taps leaves again. Only the time of play counts, so that no offer comes and goes behind a popup.
/// </summary>
public sealed class GamePanel_AdHelp : MyBehaviour
{
    private const float OfferSeconds = 10;
    private const float CheckSeconds = 2;
    private const float ComesSeconds = 2;
    private const float GoesSeconds = 1.2f;
    private const float FadeSeconds = 0.3f;
    private const int FirstAdType = 7;
    private const float Outside = 300;
    private const float BuyerPrice = 3;
    private static readonly Vector2 Place = new(168, 262);

    /// <summary>It slides, not the button in it, whose press would stop it on its way.</summary>
    [Bound] private readonly Group root = null!;

    [Bound] private readonly MyButton btn = null!;
    [Bound("Root/Btn/Icon")] private readonly Image icon = null!;
    [Bound("Root/Btn/Amount/Label")] private readonly MyText amount = null!;
    [Bound("Effect/Picture")] private readonly Image effect = null!;

    private GamePanel panel = null!;
    private OfferLimits limits = null!;
    private OfferKind shown;

    /// <summary>What was called for while the screen was busy.</summary>
    private OfferKind due;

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
        btn.AddListener(OnBtn);
        panel.RegisterEvent(EventID.CardEvent_WordSubmitSuccess, (_, _) => noSubmitTime = 0);
        panel.RegisterEvent<ItemNumChange>(change =>
        {
            if (change.Item == ItemId.Coin && change.Now < Numbers.GetInt("gameAds_CoinValue")) TryTrigger(OfferKind.Coins);
        });
        panel.RegisterEvent<ExtraAddBtnDisplay>(button =>
        {
            if (button.IsShown && Run.Board.Extra.addCount >= Numbers.GetInt("gameAds_ExtraTimes")) TryTrigger(OfferKind.Cards);
        });
    }

    /// <summary>Another run has begun.</summary>
    public void ResetTrigger()
    {
        limits = new OfferLimits(Run);
        (shown, due, noSubmitTime, sinceCheck, isRefused) = (OfferKind.None, OfferKind.None, 0, 0, false);
        root.Node.Active = false;
    }

    public void Tick(float seconds)
    {
        noSubmitTime += seconds;
        sinceCheck += seconds;
        if (due != OfferKind.None) TryTrigger(due);
        if (shown != OfferKind.None)
        {
            age += seconds;
            if (age >= OfferSeconds) Withdraw();
            return;
        }
        if (sinceCheck < CheckSeconds || noSubmitTime < Numbers.GetInt("gameAds_WildSecond")) return;
        sinceCheck = 0;
        var grid = Run.Board.Grid;
        if (grid.GetProgress() * 100 >= Numbers.GetInt("gameAds_WildPercent") && grid.GetCanShowNomarlCards().Count > 0) TryTrigger(OfferKind.WildCard);
    }

    /// <summary>A level that is over needs no help.</summary>
    protected override void OnFrame()
    {
        if (root.Node.Active && Run.IsOver) root.Node.Active = false;
    }

    internal void TryTrigger(OfferKind kind)
    {
        if (due == kind) due = OfferKind.None;
        if (limits == null! || shown != OfferKind.None || isRefused || !IsUnlocked || !limits.Allows(kind)) return;
        if (!panel.CanTouch())
        {
            due = kind;
            return;
        }
        if (Run.Board.Grid.GetEmptyPosData(Node.Size, Place) is not { } place) return;
        (shown, age) = (kind, 0);
        limits.Count(kind);
        icon.SpriteName = OfferGift.SpriteOf(kind);
        amount.Value = $"+{OfferGift.AmountOf(kind)}";
        // A card of the board becomes wild; the boosters stay as many as they are.
        amount.Node.Parent!.Active = kind != OfferKind.WildCard;
        entrance = place.pos + new Vector2(place.direction == 1 ? -Outside : Outside, 0);
        root.Node.KillTweens();
        (root.Node.LocalPosition, root.Alpha, root.Node.Active) = (entrance, 0, true);
        // A wide window shows the place that it comes from.
        root.FadeTo(1, FadeSeconds).SetTarget(root.Node);
        root.Node.MoveLocalTo(place.pos, ComesSeconds).SetEase(Ease.OutQuart);
        AudioHelper.PlaySoundByName("ad_card_trigger");
        Report(GameReportEvents.reward_ad_trigger, kind, ("ad", GameAdMgr.S.HasRewardAd() ? 1 : 0));
    }

    /// <summary>Who buys things is not asked again in this level.</summary>
    private void Withdraw()
    {
        isRefused = SaveDataMgr.S.GetData<IAPSaveData>().totalPurchasePrice >= BuyerPrice;
        root.FadeTo(0, FadeSeconds).SetDelay(GoesSeconds - FadeSeconds).SetTarget(root.Node);
        root.Node.MoveLocalTo(entrance, GoesSeconds).SetEase(Ease.InQuad).OnComplete(() => root.Node.Active = false);
        ExitCallBack();
    }

    private void ExitCallBack()
    {
        limits.CountEnd(shown);
        (shown, noSubmitTime, sinceCheck) = (OfferKind.None, 0, 0);
    }

    private void OnBtn()
    {
        if (shown == OfferKind.None || !panel.CanTouch()) return;
        var (kind, run) = (shown, Run);
        Report(GameReportEvents.reward_ad_click, kind);
        if (GameAdMgr.S.ShowReward(isEarned => OnWatched(run, kind, isEarned))) Report(GameReportEvents.reward_ad_show_succeed, kind);
    }

    private void OnWatched(LevelRun run, OfferKind kind, bool isEarned)
    {
        if (!isEarned) return;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdAdHelp();
        Report(GameReportEvents.reward_ad_reward, kind);
        panel.Reports.SendShort(GameReportEvents.ingame_reward_ad, ("ad_type", FirstAdType + (int)kind - 1), ("progress", 0f));
        if (shown == kind)
        {
            root.Node.Active = false;
            ExitCallBack();
        }
        new OfferGift(panel, run, effect).Give(kind).Forget();
    }

    private void Report(string name, OfferKind kind, params (string, object?)[] more) =>
        panel.Reports.SendShort(name, [("type", (int)kind), ("times", limits.Total), .. more]);
}
