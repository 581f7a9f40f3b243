using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// In chosen levels a magic wand lies in the empty tray for the first seconds: the very first one for nothing, later ones for a
/// film. It goes away while there are cards in the tray, and for good with the first word.
/// </summary>
public sealed class AdMagicRoot : MyBehaviour
{
    private const float GiftSeconds = 15;
    private const int MostWands = 2;
    private const float GuideSeconds = 0.6f;

    [Bound] private readonly Node adMask = null!, adMagicpop = null!, film = null!, place = null!;
    [Bound] private readonly MyButton adMagicBtn = null!;

    private GamePanel panel = null!;
    private Tween? step;
    private float magicTime;
    private int trayCards;
    private bool isCanClick;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static bool IsFree => !Player.isShowMagicBtnGuide;

    private bool IsGiftLevel => TableMgr.S.tableCfg.GetDataConfig<MagicGIftDataConfig>().Get(panel.Run.config.levelConfigName ?? "") != null;

    private bool IsGuiding => Node.Active && adMask.Active;

    public void Init(GamePanel owner)
    {
        PageBinding.Bind(this);
        panel = owner;
        adMagicBtn.AddListener(OnBtnClick);
    }

    /// <summary>Another run has begun.</summary>
    public void Begin()
    {
        (magicTime, trayCards, isCanClick) = (0, 0, false);
        step?.Kill();
        Node.Active = false;
    }

    /// <summary>The deal is over, and nothing else wants the player's attention.</summary>
    public bool TryOffer()
    {
        magicTime = 0;
        if (!TryShowMagicGift()) return false;
        Player.AddMagicGiftTriggerTimes();
        var items = this.GetModel<ItemModel>();
        panel.Reports.Send(
            GameReportEvents.magic_gift_trigger, ("MagicWand_Own", items.GetItemNum(ItemId.ShowBest)), ("Coins_Own", items.GetCoinNum()),
            ("Trigger_times", Player.magicGiftTriggerTimes), ("ad", GameAdMgr.S.HasRewardAd() ? 1 : 0));
        return true;
    }

    /// <summary>The gift comes back when the tray is emptied, though not into the middle of a lesson.</summary>
    public void OnSelectGridChange()
    {
        var before = trayCards;
        trayCards = panel.Run.Board.Grid.selectCards.Count;
        if (trayCards > 0 || panel.Run.IsOver) HideMagicGift();
        else if (before > 0 && IsCanShowAdMagicBtn() && !Engine.Current.Root.AllBelow<PlayGuide>().Any()) TryShowMagicGift();
    }

    public void Tick(float seconds)
    {
        // The first gift waits until it is taken.
        if (magicTime > GiftSeconds || IsGuiding) return;
        magicTime += seconds;
        if (magicTime <= GiftSeconds) return;
        HideMagicGift();
        if (!panel.Run.IsOnRoad || !IsGiftLevel) return;
        Player.AddMagicGiftRejectTimes();
        panel.Reports.Send(GameReportEvents.magic_gift_ad_reject, ("Reject_times", Player.magicGiftRejectTimes));
    }

    /// <summary>Shows the wand, whether or not this is its time.</summary>
    public void ShowMagicGift()
    {
        step?.Kill();
        panel.LostWords.HideLostPanel();
        (Node.Active, adMask.Active, adMagicpop.Active, film.Active, isCanClick) = (true, IsFree, false, !IsFree, !IsFree);
        FollowTray();
        place.KillTweens();
        TweenHelper.DoScaleFromTo(place, 0.3f, 1, 0.35f).SetEase(Ease.OutBack);
        if (IsFree) step = Tween.Delay(GuideSeconds, () => isCanClick = adMagicpop.Active = true).BindTo(Node);
    }

    /// <summary>The window may get another shape.</summary>
    protected override void OnFrame() => FollowTray();

    private bool IsCanShowAdMagicBtn() =>
        !panel.Run.IsOver && panel.Run.IsOnRoad && IsGiftLevel && magicTime <= GiftSeconds
        && (panel.Run.retryInfo.isRetry || !Player.isUseMagicGift) && this.GetModel<ItemModel>().GetItemNum(ItemId.ShowBest) <= MostWands;

    /// <summary>Without a word to spell there is no offer.</summary>
    private bool TryShowMagicGift()
    {
        if (!IsCanShowAdMagicBtn() || panel.Run.Board.Grid.selectCards.Count > 0 || !panel.ShowBest.TryFindWord()) return false;
        ShowMagicGift();
        return true;
    }

    /// <summary>It is out of the way before the first card lands in the tray.</summary>
    private void HideMagicGift()
    {
        if (!isCanClick && !IsGuiding) return;
        step?.Kill();
        place.KillTweens();
        isCanClick = adMask.Active = adMagicpop.Active = false;
        step = place.ScaleTo(0, CardMono.MoveSeconds).SetEase(Ease.InBack).OnComplete(() => Node.Active = false);
    }

    private void FollowTray() => place.Position = panel.Tray.Node.Position;

    private void OnBtnClick()
    {
        if (!isCanClick || !panel.CanTouch()) return;
        if (IsFree)
        {
            Player.SetIsShowMagicBtnGuide(true);
            Give();
            return;
        }
        Player.AddWatchInterOther();
        Player.AddMagicGiftClickTimes();
        panel.Reports.Send(GameReportEvents.magic_gift_ad_click, ("Accept_times", Player.magicGiftClickTimes));
        GameAdMgr.S.ShowReward(GetReward);
    }

    private void GetReward(bool isSuccess)
    {
        if (!isSuccess) return;
        Player.AddMagicGiftAdShowTimes();
        panel.Reports.Send(GameReportEvents.magic_gift_ad_show_succeed, ("Ad_show_times", Player.magicGiftAdShowTimes));
        Give();
    }

    /// <summary>A wand that cannot be used any more when its film is over is kept for later.</summary>
    private void Give()
    {
        HideMagicGift();
        Player.SetIsUseMagicGift(true);
        Player.AddMagicGiftRewardTimes();
        panel.Reports.Send(GameReportEvents.magic_gift_ad_reward, ("Reward_times", Player.magicGiftAdRewardTimes));
        if (panel.CanTouch() && panel.Run.Board.Grid.selectCards.Count == 0 && panel.ShowBest.TryFindWord())
            new UseItem(ItemId.ShowBest).Send();
        else
            this.GetModel<ItemModel>().AddItem(ItemId.ShowBest, 1, ItemReason.BoosterUse);
    }
}
