using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Taps on cards, and what the board answers.</remarks>
public sealed partial class GamePanel
{
    /// <inheritdoc cref="LevelRun.TakesTaps"/>
    public bool CanTouch() => Run is { TakesTaps: true };

    /// <summary>Keeps the player off the cards until it is taken back or the run ends.</summary>
    public void SetNoTouch(bool noTouch) => Run.Touch.IsLatched = noTouch;

    /// <summary>The same for the submit button alone.</summary>
    public void SetCanSubmit(bool canSubmit) => Run.Submits.IsLatched = !canSubmit;

    public void ShowFillBoardToast()
    {
        Tray.SetSelectLightState(true);
        ShowToast(I18NMgr.GetCurStr(LanguageDefine.toast_full_tray));
    }

    private void OnCardTapped(CardMono view)
    {
        if (!CanTouch()) return;
        var (stock, open) = (Run.Board.Extra.leftCardStack, Run.Board.Extra.rightCardStack);
        var isFlip = !Hammer.IsOn && stock.Contains(view.card);
        // Each fan is one thing, and the card on top may still be on its way there.
        if (isFlip) view = Board.GetMono(stock[^1]);
        else if (open.Contains(view.card)) view = Board.GetMono(open[^1]);
        if (!view.IsCanClick) return;
        LostWords.HideLostPanel();
        takeBackHint.ResetThinkTime();
        CardSounds.Tap();
        VibrateHelper.VibrateTest(1);
        if (Hammer.IsOn)
        {
            Hammer.Strike(view).Forget();
            return;
        }
        if (view.card.selected) Reports.ReportTakeBack();
        if (Run.Board.Grid.selectCards is [_, .., var last] && last == view.card) Run.AddCancelCardCount();
        Run.Board.Tap(view.card);
        if (isFlip)
        {
            Reports.Send(GameReportEvents.game_orange_flip);
            SaveIfKept();
        }
        SendEvent(EventID.GuideNeedRefresh);
    }

    private void OnCardRefused(BaseCard card, CardRefusal reason)
    {
        // Until its lesson has shown how to take cards back, a full tray only shakes the card.
        if (reason == CardRefusal.TrayFull && Guides.IsComplete(TakeBackHint.Guide)) ShowFillBoardToast();
        var (key, args) = reason switch
        {
            CardRefusal.Locked => (LanguageDefine.lockcard_des1, []),
            CardRefusal.Sealed when card is SealCard seal => (LanguageDefine.Seal_Toast, [seal.Length]),
            CardRefusal.Shut => (LanguageDefine.Shutter_Toast, []),
            CardRefusal.MagnetTrayFull => (LanguageDefine.Magnet_Toast, []),
            CardRefusal.MagnetCovered => (LanguageDefine.Magnet_Toast2, []),
            CardRefusal.MirrorFirst => (LanguageDefine.Mirror_Toast, []),
            CardRefusal.HeadNotFirst => (LanguageDefine.Head_Toast, []),
            _ => (LanguageDefine.None, Array.Empty<object?>()),
        };
        if (reason == CardRefusal.Locked && card is LockCard locked) PointOutKey(locked);
        if (key != LanguageDefine.None) ShowToast(I18NMgr.S.GetCurrentLanguageStr(key, args));
    }

    /// <summary>What opens a lock: its key, if it can be reached, or the hammer.</summary>
    private void PointOutKey(LockCard card)
    {
        HammerButton.PlayShakeAnim();
        var key = Run.Board.Grid.GetCurUnClearedCard().Find(
            other => other is KeyCard && other.data.typeExtra == card.data.typeExtra && Run.Board.Grid.ItemCanShow(other));
        if (key != null) Board.FindMono(key)?.PlayShakeAnim();
    }

    internal static void ShowToast(string text) => new DialogTxt(text).Send();
}
