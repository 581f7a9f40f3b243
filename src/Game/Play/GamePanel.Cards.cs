using ZendaFramework;

namespace MainGame;

/// <remarks>Taps on cards, and what the board answers.</remarks>
public sealed partial class GamePanel
{
    private const int CardTapped = 14;

    /// <summary>Whether the player may touch the cards.</summary>
    public bool CanTouch() => Run is { IsOver: false, Touch.IsOpen: true };

    private void OnCardTapped(CardMono view)
    {
        if (!CanTouch() || !view.IsCanClick) return;
        AudioHelper.PlaySound(CardTapped);
        VibrateHelper.VibrateTest(1);
        Run.Board.Tap(view.card);
    }

    private void OnCardRefused(BaseCard card, CardRefusal reason)
    {
        var (key, args) = reason switch
        {
            CardRefusal.Locked => (LanguageDefine.lockcard_des1, []),
            CardRefusal.Sealed => (LanguageDefine.Seal_Toast, [((SealCard)card).Length]),
            CardRefusal.Shut => (LanguageDefine.Shutter_Toast, []),
            CardRefusal.MagnetTrayFull => (LanguageDefine.Magnet_Toast, []),
            CardRefusal.MagnetCovered => (LanguageDefine.Magnet_Toast2, []),
            CardRefusal.MirrorFirst => (LanguageDefine.Mirror_Toast, []),
            CardRefusal.HeadNotFirst => (LanguageDefine.Head_Toast, []),
            CardRefusal.TrayFull => (LanguageDefine.toast_full_tray, Array.Empty<object?>()),
            _ => (LanguageDefine.None, []),
        };
        if (reason == CardRefusal.TrayFull) Tray.SetLight(true);
        if (key != LanguageDefine.None) ShowToast(I18NMgr.S.GetCurrentLanguageStr(key, args));
    }

    internal static void ShowToast(string text) => EnumEventSystem.S.Send(EventID.DialogTxt, text);
}
