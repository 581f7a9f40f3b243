/*
 * Ticks the toggle of the current word language and leaves everything as it is until the player
 * confirms. Confirming changes the language, renews the level data's language, starts the saving,
 * sends ChangeConfigLanguage and only then goes back to the settings; the close button goes back
 * without any of this.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Offers the languages that have words to play with. The words on the cards and those of all screens change together.</summary>
[UIInfoConfig(nameof(ChangeLanguagePanel))]
public sealed class ChangeLanguagePanel : AbstractPanel
{
    [Bound] private readonly MyButton close = null!, confirmBtn = null!;
    [Bound] private readonly Toggle enBtn = null!, esBtn = null!, ptBtn = null!;

    /// <summary>In the order of <see cref="WordLanguage.All"/>.</summary>
    private Toggle[] Buttons => [enBtn, esBtn, ptBtn];

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Buttons and WordLanguage.All are matched by index, so a new language needs its toggle at
        // the same place in both.
        Buttons[Array.IndexOf(WordLanguage.All, WordLanguage.Of(WordHelper.GetConfigLanguage()))].Set(true, tells: false);
        foreach (var button in Buttons) button.Changed += PlaySound;
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, BackToSettings);
        OnClick(confirmBtn, OnConfirmBtn);
    }

    private static void PlaySound(bool isOn)
    {
        // The toggle that is turned off stays silent.
        if (isOn) AudioHelper.PlaySound(1);
    }

    private void OnConfirmBtn()
    {
        I18NMgr.S.ChangeLanguage(WordLanguage.All[Array.FindIndex(Buttons, button => button.IsOn)].Id);
        SaveDataMgr.S.GetData<LevelsData>().InitConfigLanguage();
        Preferences.SaveInBackground();
        SendEvent(EventID.ChangeConfigLanguage);
        BackToSettings();
    }

    private void BackToSettings() => UIMgr.S.OpenPanel<SettingPanel>(_ => CloseSelfPanel("Close", 0));
}
