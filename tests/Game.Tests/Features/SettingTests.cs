/*
 * Walks through the settings by tapping named nodes, then compares saved records, sent events and
 * the texts on screen. The constructor brings each test to the open settings panel, so a test
 * starts with its first tap there. Tap also lets the game run for a moment, so that the next panel
 * can be there for the next tap.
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
        GuideHelper.ForceSkipGuide();
        StartGame();
        // The logo must be gone and the home screen must accept touches before the first tap.
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<LogoPanel>() == null && UIMgr.S.FindPanel<HomePanel>() is { noTouch: false }));
        Tap<HomePanel>("+SettingBtn");
    }

    [Fact]
    public void Another_language_changes_words_and_screens_at_once()
    {
        var told = Listen(EventID.ChangeConfigLanguage);
        Tap<SettingPanel>("LanBtn");
        Assert.Null(UIMgr.S.FindPanel<SettingPanel>());
        // Choosing a language and closing the panel changes nothing: the language stays English
        // and no event is sent. Only the confirm button below applies the choice.
        Tap<ChangeLanguagePanel>("PtBtn");
        Tap<ChangeLanguagePanel>("Close");
        Assert.Equal((AllLanguage.English, 0), (I18NMgr.S.language, told.Count));

        Tap<SettingPanel>("LanBtn");
        Tap<ChangeLanguagePanel>("EsBtn");
        Tap<ChangeLanguagePanel>("ConfirmBtn");
        Assert.Equal((AllLanguage.Spanish, AllLanguage.Spanish, 1), (I18NMgr.S.language, WordHelper.GetConfigLanguage(), told.Count));
        Assert.Contains("Ajustes", TextsOf<SettingPanel>());
        Assert.Contains("Nivel 1", TextsOf<HomePanel>());
        // A Spanish word is found only if the word lists were changed along with the texts.
        Assert.NotEmpty(PlayerArchitecture.S.GetModel<WordMapModel>().GetTrueWords("PERRO"));
    }

    [Fact]
    public void Music_is_off_or_one_of_two_tunes()
    {
        var settings = Data<SettingData>();
        Tap<SettingPanel>("2");
        Assert.Equal((true, 2), (settings.BGM, settings.BGMIndex));
        // A tap on the tune that is already playing must not switch the music off.
        Tap<SettingPanel>("2");
        Assert.Equal((true, 2), (settings.BGM, settings.BGMIndex));
        // Switching off also sets the index back to 0, and no tune may still look selected.
        Host.Tap(UIMgr.S.FindPanel<SettingPanel>()!.Node.FindBelow("Music")!.Find("Switch")!);
        Assert.Equal((false, 0), (settings.BGM, settings.BGMIndex));
        Assert.All(UIMgr.S.FindPanel<SettingPanel>()!.Node.FindBelow("Tracks")!.AllBelow<Toggle>(), tune => Assert.False(tune.IsOn));
    }

    [Fact]
    public void Progress_is_deleted_only_after_the_box_is_ticked()
    {
        Tap<SettingPanel>("DeleteBtn");
        Tap<DeleteAccountPanel>("DeleteBtn");
        Tap<DeleteAccountPanel>("ContinueBtn");
        // Time passes here so that a restart that comes late would still be noticed.
        Host.Run(3);
        Assert.False(Host.Engine.IsRestarting);

        Tap<DeleteAccountPanel>("AcceptBtn");
        Tap<DeleteAccountPanel>("ContinueBtn");
        Assert.True(Host.RunUntil(() => Host.Engine.IsRestarting));
        // The constructor set level 72, so level 1 shows that the progress is really gone from
        // disk.
        Restart();
        Assert.Equal(1, Data<LevelsData>().GetCurLevel());
    }

    private void Tap<T>(string name) where T : AbstractPanel
    {
        // A panel or node that is missing ends the test here. Hidden nodes of the same name are
        // passed over.
        Host.Tap(UIMgr.S.FindPanel<T>()!.Node.FindBelow(name, activeOnly: true)!);
        Host.Run(0.5f);
    }

    private static IEnumerable<string> TextsOf<T>() where T : AbstractPanel =>
        UIMgr.S.FindPanel<T>()!.Node.AllBelow<MyText>().Select(text => text.Value);
}
