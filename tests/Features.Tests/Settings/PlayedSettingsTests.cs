/*
 * Checks in a whole running game that the settings, the letter to the makers and the choice of
 * language work together and last. The tests open panels through UIMgr or by taps, then read the
 * fields, the coins or the language in use. The language is checked again after several ways of
 * ending the game.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedSettingsTests : PlayedTest
{
    [Fact]
    public void The_settings_give_way_to_the_letter_whose_fields_Tab_goes_round_and_come_back()
    {
        using var server = new LoopbackServer();
        // The server has to exist before Begin, which connects the game to it on the way up.
        Begin(new(Level: 15) { BeforeStart = server.Connect });
        UIMgr.S.OpenPanel<SettingPanel>();
        Game.Tap<SettingPanel>("FeedBackBtn");
        Game.Run(1);
        Assert.False(Game.Sees<SettingPanel>("Close"));

        // Two fields and three Tabs: "Hello" goes to the first, the address to the second, and "
        // there" lands behind "Hello" again.
        foreach (var typed in (string[])["Hello", "ana@example.com", " there"])
        {
            Game.Host.Type(typed);
            Game.Host.PressKey(Key.Tab);
        }
        Assert.Equal("Hello there", Game.Read<FeedBackPanel>("InputField"));
        Assert.Equal("ana@example.com", Game.Read<FeedBackPanel>("EmailField"));

        Game.Tap<FeedBackPanel>("CloseBtn");
        Game.WaitUntil("the settings", () => Game.Sees<SettingPanel>("Close"));
    }

    [Fact]
    public void The_coins_above_the_open_screen_are_written_anew_in_the_chosen_language()
    {
        Begin(new(Level: 15) { Prepare = () => Data<ItemData>().itemMaps[ItemId.Coin] = 12_500 });
        Assert.Equal("12,500", Game.Read<HomePanel>("Top_Coin"));
        UIMgr.S.OpenPanel<ChangeLanguagePanel>();
        Game.Tap<ChangeLanguagePanel>("EsBtn");
        Game.Tap<ChangeLanguagePanel>("ConfirmBtn");
        Game.WaitUntilClosed<ChangeLanguagePanel>();
        // The amount is still 12,500, but Spanish groups thousands with a point, so the text must
        // have been written again.
        Assert.Equal("12.500", Game.Read<HomePanel>("Top_Coin"));
    }

    [Theory]
    [InlineData("closed")]
    [InlineData("killed")]
    [InlineData("preferences lost")]
    [InlineData("progress deleted")]
    public void Interface_and_words_come_back_in_the_chosen_language(string end)
    {
        Begin(new(Level: 15));
        UIMgr.S.OpenPanel<ChangeLanguagePanel>();
        Game.Tap<ChangeLanguagePanel>("PtBtn");
        Game.Tap<ChangeLanguagePanel>("ConfirmBtn");
        Game.Run(1);

        if (end == "progress deleted") ProgressEraser.EraseAll();
        if (end == "killed") Game.Kill();
        else Game.Close();
        // The file is removed after the game has ended and before it starts, so the language has
        // to come back without it.
        if (end == "preferences lost") File.Delete(Path.Combine(Game.Folder, "preferences.json"));
        Game.Start();

        // The interface and the word lists keep their language separately, so both are compared.
        Assert.Equal((AllLanguage.Portuguese, AllLanguage.Portuguese), (I18NMgr.S.language, WordHelper.GetConfigLanguage()));
    }
}
