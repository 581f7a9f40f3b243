/*
 * Checks the settings panel and the panels behind it on a home screen that the constructor
 * prepares for each test. The constructor sets the level and clears away lessons and bubbles
 * before Arrive, then opens the settings, so every test begins with that panel on top. The tests
 * tap by part name and compare the stored settings with what is shown, played or announced.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The settings as the player reaches them from the home screen.</summary>
public sealed class SettingTests : PlayerTest
{
    public SettingTests()
    {
        Data<LevelsData>().SetCurLevel(72);
        // A lesson could cover the parts that the tests tap.
        GuideHelper.ForceSkipGuide();
        // The bubble of the race could come to lie over the popup.
        PlayerArchitecture.S.GetModel<IslandRushModel>().SetStartBubbleShown();
        Arrive(72);
        TapOn<HomePanel>("+SettingBtn");
    }

    [Fact]
    public void Another_language_changes_words_and_screens_at_once()
    {
        // Listening starts before the first tap, so the count shows both the missing and the
        // single announcement.
        var told = Listen(EventID.ChangeConfigLanguage);
        TapOn<SettingPanel>("LanBtn");
        Assert.Null(UIMgr.S.FindPanel<SettingPanel>());
        TapOn<ChangeLanguagePanel>("PtBtn");
        // Portuguese was picked but not confirmed. Closing must drop it: English stays and nothing
        // is announced.
        TapOn<ChangeLanguagePanel>("Close");
        Assert.Equal((AllLanguage.English, 0), (I18NMgr.S.language, told.Count));

        TapOn<SettingPanel>("LanBtn");
        TapOn<ChangeLanguagePanel>("EsBtn");
        TapOn<ChangeLanguagePanel>("ConfirmBtn");
        Assert.Equal((AllLanguage.Spanish, AllLanguage.Spanish, 1), (I18NMgr.S.language, WordHelper.GetConfigLanguage(), told.Count));
        // Both panels were built in English, so these texts show that open screens are rewritten,
        // not just new ones.
        Assert.Contains("Ajustes", TextsOf<SettingPanel>());
        Assert.Contains("Nivel 1", TextsOf<HomePanel>());
        // A Spanish word is found, so the dictionary has changed along with the interface.
        Assert.NotEmpty(PlayerArchitecture.S.GetModel<WordMapModel>().GetTrueWords("PERRO"));
    }

    [Fact]
    public void Music_is_off_or_one_of_two_tunes_and_the_chosen_one_comes_back()
    {
        var settings = Data<SettingData>();
        TapOn<SettingPanel>("2");
        Assert.Equal((true, 2), (settings.BGM, settings.BGMIndex));
        // A second tap on the chosen tune keeps it playing; turning music off is left to the
        // switch.
        TapOn<SettingPanel>("2");
        Assert.Equal((true, 2), (settings.BGM, settings.BGMIndex));
        Host.Tap(UIMgr.S.FindPanel<SettingPanel>()!.Node.FindBelow("Music")!.Find("Switch")!);
        Assert.Equal((false, 0, ""), (settings.BGM, settings.BGMIndex, Host.Engine.Sound.Music.Name));
        Assert.All(UIMgr.S.FindPanel<SettingPanel>()!.Node.FindBelow("Tracks")!.AllBelow<Toggle>(), tune => Assert.False(tune.IsOn));
        // A double click would switch it off only.
        Host.Run(0.4f);
        Host.Tap(UIMgr.S.FindPanel<SettingPanel>()!.Node.FindBelow("Music")!.Find("Switch")!);
        // Index 2 returns although it was stored as 0 while the music was off, so the last choice
        // is remembered apart from it.
        Assert.Equal((true, 2, "bgm_2"), (settings.BGM, settings.BGMIndex, Host.Engine.Sound.Music.Name));
    }

    [Fact]
    public void Progress_is_deleted_only_after_the_box_is_ticked()
    {
        TapOn<SettingPanel>("DeleteBtn");
        TapOn<DeleteAccountPanel>("DeleteBtn");
        TapOn<DeleteAccountPanel>("ContinueBtn");
        // Three seconds without a restart show that the button does nothing while the box is
        // empty.
        Host.Run(3);
        Assert.False(Host.Engine.IsRestarting);

        TapOn<DeleteAccountPanel>("AcceptBtn");
        TapOn<DeleteAccountPanel>("ContinueBtn");
        Assert.True(Host.RunUntil(() => Host.Engine.IsRestarting));
        Restart();
        Assert.Equal(1, Data<LevelsData>().GetCurLevel());
    }

    /// <summary>
    /// The panel has to be open, since a missing one fails here on the null reference. The texts
    /// are gathered when the result is read, not when the method is called.
    /// </summary>
    private static IEnumerable<string> TextsOf<T>() where T : AbstractPanel =>
        UIMgr.S.FindPanel<T>()!.Node.AllBelow<MyText>().Select(text => text.Value);
}
