/*
 * Turns a reason number into a heading and a sentence and shows them on a panel above the others.
 * Open hands the number over as the panel's argument, OnPanelOpen picks two language keys by it
 * and writes their texts, and both buttons do no more than close the panel.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Says why nothing was bought.</summary>
[UIInfoConfig(nameof(IAPTipPanel))]
public sealed class IAPTipPanel : AbstractPanel
{
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText words = null!;
    [Bound] private readonly MyButton continueBtn = null!, close = null!;

    /// <param name="reason">1 the player did not want to, 2 no network, 3 and 4 earlier purchases were restored or not, 5 nothing can be saved.</param>
    public static void Open(int reason) => UIMgr.S.OpenTopPanel<IAPTipPanel>(reason);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // The arms are tried from top to bottom, so 2 to 5 keep their own texts even where the
        // store has no prices. Open(1) falls through to the HasPrices test: without prices it
        // gives free_pack_left, with them purchase_cancle_describe.
        var (heading, sentence) = ListHelper.TryGet(args, 0, 0) switch
        {
            2 => (LanguageDefine.connect_lost_title, LanguageDefine.connect_lost_describe),
            3 => (LanguageDefine.restore_purchase_success_title, LanguageDefine.restore_purchase_success_describe),
            4 => (LanguageDefine.restore_purchase_failed_title, LanguageDefine.restore_purchase_failed_describe),
            5 => (LanguageDefine.purchase_cancle_title, LanguageDefine.Save_Failed),
            _ when !OutsideServices.Store.HasPrices => (LanguageDefine.purchase_cancle_title, LanguageDefine.free_pack_left),
            _ => (LanguageDefine.purchase_cancle_title, LanguageDefine.purchase_cancle_describe),
        };
        title.Value = I18NMgr.GetCurStr(heading);
        words.Value = I18NMgr.GetCurStr(sentence);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(continueBtn, CloseSelfPanel);
        OnClick(close, CloseSelfPanel);
    }
}
