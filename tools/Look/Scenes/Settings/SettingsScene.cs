/*
 * Shows the settings panel and the panels behind its buttons, on a level-72 save. Except for
 * "settings", the states go through Open, which taps its way from SettingPanel into the next
 * panel.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class SettingsScene : PlayedScene
{
    public override string About => "the settings of the home screen and what they lead to";

    protected override SavedGame Save => new(Level: 72);

    protected override IReadOnlyList<State> Table =>
    [
        new("settings", _ => UIMgr.S.OpenPanel<SettingPanel>()),
        new("language", game => Open<ChangeLanguagePanel>(game, "LanBtn")),
        new("home-changed", game =>
        {
            // LanBtn is tapped in the settings, EsBtn and ConfirmBtn in the language panel. The
            // settings are still open beneath and are closed last, which uncovers the home screen.
            Open<ChangeLanguagePanel>(game, "LanBtn", "EsBtn", "ConfirmBtn");
            game.Tap<SettingPanel>("Close");
        }),
        new("feedback", game => Open<FeedBackPanel>(game, "FeedBackBtn")),
        new("delete", game => Open<DeleteAccountPanel>(game, "DeleteBtn")),
        new("delete-sure", game => Open<DeleteAccountPanel>(game, "DeleteBtn", "DeleteBtn")),
        new("deleting", game => Open<DeleteAccountPanel>(game, "DeleteBtn", "DeleteBtn", "AcceptBtn", "ContinueBtn")) { Seconds = 0.3f },
    ];

    /// <summary>
    /// The entry is tapped in SettingPanel and the taps after it in T, in their order. That is why
    /// "delete-sure" names DeleteBtn twice: once in each panel. With no taps, T is left as it
    /// opened.
    /// </summary>
    private static void Open<T>(PlayedGame game, string entry, params string[] taps) where T : AbstractPanel
    {
        UIMgr.S.OpenPanel<SettingPanel>();
        game.Tap<SettingPanel>(entry);
        foreach (var part in taps) game.Tap<T>(part);
    }
}
