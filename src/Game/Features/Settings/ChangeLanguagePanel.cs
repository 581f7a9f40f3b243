using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Offers the languages that have words to play with. The words on the cards and those of all screens change together.</summary>
[UIInfoConfig(nameof(ChangeLanguagePanel))]
public sealed class ChangeLanguagePanel : AbstractPanel
{
    private static readonly AllLanguage[] Languages = [AllLanguage.English, AllLanguage.Spanish, AllLanguage.Portuguese];

    [Bound] private readonly MyButton close = null!, confirmBtn = null!;
    [Bound] private readonly Toggle enBtn = null!, esBtn = null!, ptBtn = null!;

    private Toggle[] Buttons => [enBtn, esBtn, ptBtn];

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        Buttons[Math.Max(0, Array.IndexOf(Languages, WordHelper.GetConfigLanguage()))].Set(true, tells: false);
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
        if (isOn) AudioHelper.PlaySound(1);
    }

    private void OnConfirmBtn()
    {
        I18NMgr.S.ChangeLanguage(Languages[Array.FindIndex(Buttons, button => button.IsOn)]);
        SaveDataMgr.S.GetData<LevelsData>().InitConfigLanguage();
        Preferences.SaveInBackground();
        SendEvent(EventID.ChangeConfigLanguage);
        BackToSettings();
    }

    private void BackToSettings() => UIMgr.S.OpenPanel<SettingPanel>(_ => CloseSelfPanel("Close", 0));
}
