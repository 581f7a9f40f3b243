/*
 * Checks which language is chosen, which text a key gives, and how texts on the screen follow a
 * change. The constructor writes three small strings files that the tests share: a readable
 * English one, a Turkish one with a single key, and a broken Polish one. I18NMgr then reads them,
 * and AutoTranslateText passes the result on to the Text on its node.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework.Tests.Resources;

namespace ZendaFramework.Tests.Localisation;

public sealed class I18NMgrTests : ContentTest
{
    public I18NMgrTests()
    {
        Write("Localization/English/strings.json", """[{"key": "Gotit", "data": "Got it"}, {"key": "LevelN", "data": "Level {0}"}, {"key": "No such key", "data": ""}]""");
        Write("Localization/Turkish/strings.json", """[{"data": "Bitti", "key": "Gotit"}]""");
        Write("Localization/Polish/strings.json", """[{"key": "Gotit", "da""");
    }

    /// <summary>
    /// English stands in for a whole language, not for single keys: Thai has no file and Polish
    /// cannot be read, so both show English. Turkish was read but lacks LevelN, so the key's name
    /// shows with "no_" before it.
    /// </summary>
    [Theory]
    [InlineData(AllLanguage.English, LanguageDefine.LevelN, "Level 7")]
    [InlineData(AllLanguage.Thai, LanguageDefine.LevelN, "Level 7")]
    [InlineData(AllLanguage.Polish, LanguageDefine.LevelN, "Level 7")]
    [InlineData(AllLanguage.Turkish, LanguageDefine.Gotit, "Bitti")]
    [InlineData(AllLanguage.Turkish, LanguageDefine.LevelN, "no_LevelN")]
    public void A_language_without_texts_shows_English(AllLanguage language, LanguageDefine key, string shown) =>
        Assert.Equal(shown, I18NMgr.S.GetFormatLanguageStr(language, key, 7));

    [Fact]
    public void Without_arguments_a_text_stays_as_it_is() => Assert.Equal("Level {0}", I18NMgr.S.GetCurrentLanguageStr("LevelN"));

    /// <summary>
    /// A saved name wins if it is a known language; Klingon is not, so the device decides. A device
    /// language the game does not have, such as ja, gives English.
    /// </summary>
    [Theory]
    [InlineData("", "tr", AllLanguage.Turkish)]
    [InlineData("", "id", AllLanguage.Indonesian)]
    [InlineData("", "ja", AllLanguage.English)]
    [InlineData("Spanish", "tr", AllLanguage.Spanish)]
    [InlineData("Klingon", "tr", AllLanguage.Turkish)]
    public void The_choice_of_the_player_comes_before_that_of_the_device(string saved, string device, AllLanguage expected)
    {
        Preferences.SetText("save_lan", saved);
        Device.Locale = new CultureInfo(device);
        I18NMgr.S.Init();
        Assert.Equal(expected, I18NMgr.S.language);
        // Init also saves its choice, so an empty or unknown saved name is replaced by the
        // language in use.
        Assert.Equal(expected.ToString(), Preferences.GetText("save_lan"));
    }

    [Fact]
    public void Texts_on_the_screen_follow_the_language()
    {
        var node = new Node("Label", Engine.Root);
        var text = node.Add<Text>();
        var translated = node.Add<AutoTranslateText>();
        translated.type = TransTxtPostType.ToUpper;
        translated.SetKeyValue(LanguageDefine.Gotit);
        Assert.Equal("GOT IT", text.Value);

        I18NMgr.S.ChangeLanguage(AllLanguage.Turkish);
        // Capitals follow the rules of the language shown: in Turkish the small i becomes a dotted
        // İ, not I.
        Assert.Equal("BİTTİ", text.Value);

        node.Active = false;
        I18NMgr.S.ChangeLanguage(AllLanguage.English);
        // An inactive node keeps its old text through the change and catches up when it becomes
        // active again.
        Assert.Equal("BİTTİ", text.Value);
        node.Active = true;
        Assert.Equal("GOT IT", text.Value);
    }
}
