using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// In chosen levels a magic wand lies beside the cards for the first seconds: the very first one for nothing, later ones for a
/// film. It goes away while there are cards in the tray, and for good with the first word.
/// </summary>
public sealed class AdMagicRoot : MyBehaviour
{
    private const float GiftSeconds = 15;
    private const int MostWands = 2;
    private static readonly Vector2 Room = new(168, 262);

    [Bound] private readonly Node adMask = null!, film = null!, place = null!;
    [Bound] private readonly MyButton adMagicBtn = null!;

    private GamePanel panel = null!;
    private float magicTime;
    private bool isOffered;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static bool IsFree => !Player.isShowMagicBtnGuide;

    private bool IsGiftLevel => TableMgr.S.tableCfg.GetDataConfig<MagicGIftDataConfig>().Get(panel.Run.config.levelConfigName ?? "") != null;

    private bool IsDue => panel.IsAtStake && panel.Run.gamePlayType == GamePlayType.Normal && IsGiftLevel && magicTime <= GiftSeconds
        && (panel.RetryInfo.isRetry || !Player.isUseMagicGift) && this.GetModel<ItemModel>().GetItemNum(ItemId.ShowBest) <= MostWands;

    public void Init(GamePanel owner)
    {
        PageBinding.Bind(this);
        panel = owner;
        adMagicBtn.AddListener(OnBtnClick);
    }

    /// <summary>Another run has begun.</summary>
    public void Begin()
    {
        isOffered = false;
        Hide();
    }

    /// <summary>The deal is over, and nothing else wants the player's attention.</summary>
    public bool TryOffer()
    {
        magicTime = 0;
        isOffered = TryShow();
        if (!isOffered) return false;
        Player.AddMagicGiftTriggerTimes();
        var items = this.GetModel<ItemModel>();
        panel.Reports.Send(
            "magic_gift_trigger", ("MagicWand_Own", items.GetItemNum(ItemId.ShowBest)), ("Coins_Own", items.GetCoinNum()),
            ("Trigger_times", Player.magicGiftTriggerTimes), ("ad", GameAdMgr.S.HasRewardAd() ? 1 : 0));
        return true;
    }

    public void OnTrayChange()
    {
        if (panel.Run.Board.Grid.selectCards.Count > 0) Hide();
        else if (isOffered && !Node.Active && panel.CanTouch()) TryShow();
    }

    public void Hide() => Node.Active = false;

    public void Tick(float seconds)
    {
        // The first gift waits until it is taken.
        if (magicTime > GiftSeconds || Node.Active && IsFree) return;
        magicTime += seconds;
        if (magicTime <= GiftSeconds) return;
        Hide();
        if (!panel.IsAtStake || !IsGiftLevel) return;
        Player.AddMagicGiftRejectTimes();
        panel.Reports.Send("magic_gift_ad_reject", ("Reject_times", Player.magicGiftRejectTimes));
    }

    /// <summary>Without a word to spell there is no offer.</summary>
    private bool TryShow()
    {
        if (!IsDue || !panel.ShowBest.TryFindWord() || panel.Board.FindRoom(Room) is not { } room) return false;
        Node.Active = true;
        adMask.Active = IsFree;
        film.Active = !IsFree;
        place.Position = room;
        place.Scale = panel.Board.Cards.WorldPlace.Scale;
        TweenHelper.DoScaleFromTo(adMagicBtn.Node, 0.3f, 1, 0.35f).SetEase(Ease.OutBack);
        return true;
    }

    private void OnBtnClick()
    {
        if (IsFree)
        {
            Player.SetIsShowMagicBtnGuide(true);
            Give();
            return;
        }
        Player.AddWatchInterOther();
        Player.AddMagicGiftClickTimes();
        panel.Reports.Send("magic_gift_ad_click", ("Accept_times", Player.magicGiftClickTimes));
        GameAdMgr.S.ShowReward(GetReward);
    }

    private void GetReward(bool isSuccess)
    {
        if (!isSuccess) return;
        Player.AddMagicGiftAdShowTimes();
        panel.Reports.Send("magic_gift_ad_show_succeed", ("Ad_show_times", Player.magicGiftAdShowTimes));
        Give();
    }

    private void Give()
    {
        Hide();
        Player.SetIsUseMagicGift(true);
        Player.AddMagicGiftRewardTimes();
        panel.Reports.Send("magic_gift_ad_reward", ("Reward_times", Player.magicGiftAdRewardTimes));
        if (panel.CanTouch() && panel.Run.Board.Grid.selectCards.Count == 0 && panel.ShowBest.TryFindWord())
            EnumEventSystem.S.Send(EventID.UseItem, ItemId.ShowBest);
        else
            this.GetModel<ItemModel>().AddItem(ItemId.ShowBest, 1, ItemReason.BoosterUse);
    }
}
