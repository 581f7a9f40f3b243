/*
 * Plays the whole game by robot and checks how it lives with odd numbers, lost records and a disk
 * that refuses writes. Begin starts a game at a given level. Tests that edit the save call Close
 * first, so that the running game does not write over the change, and then Start, which loads it.
 * Rewrite is the way to change the text inside the encrypted files.
 */
using System.Text.RegularExpressions;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedSaveTests : PlayedTest
{
    private static SaveFileSettings Keys => Settings.Section<SaveFileSettings>("saveFiles");

    /// <summary>
    /// Lists the folder anew at each use, without its subfolders, so the last good copies are not
    /// rewritten.
    /// </summary>
    private string[] Files => Directory.GetFiles(Path.Combine(Game.Folder, "cache"));

    [Theory]
    [InlineData(int.MaxValue)]
    [InlineData(int.MinValue)]
    [InlineData(-1)]
    public void The_game_starts_whatever_numbers_its_save_holds(int number)
    {
        Begin(new(Level: 72));
        Game.Close();
        // Replaces whole numbers that are the value of a member, such as the 3 in "buyCount":3.
        // Fractions and numbers inside arrays stay as they are.
        Rewrite(text => Regex.Replace(text, @"(?<="":)-?\d+(?=[,}])", $"{number}"));

        Game.Start();
        Assert.False(Game.IsOpen<LogoPanel>());
        Assert.InRange(Data<ItemData>().GetItemNum(ItemId.Coin), 0, int.MaxValue);
    }

    [Fact]
    public void Counts_at_their_largest_value_do_not_turn_over_in_a_won_level()
    {
        Begin(new(Level: 72));
        Game.Close();
        Rewrite(text => Regex.Replace(text, @"(?<=(Times|Count|LevelNum|Collections)"":)\d+", $"{int.MaxValue}"));
        Game.Start();
        Game.Robot.GoToLevel();
        Game.Robot.WinLevel();
        Game.Close();
        // One step past int.MaxValue gives -2147483648. The pattern finds that and its near
        // neighbours, from -2147400000 to -2147499999.
        Assert.All(Files, file => Assert.DoesNotMatch(@""":-21474\d{5}\b", Read(file)));
    }

    [Fact]
    public void A_disk_that_goes_on_taking_nothing_is_told_of_once_and_again_after_each_level()
    {
        Begin(new(Level: 15));
        Game.AllowError("save data error");
        var told = 0;
        EnumEventSystem.S.Register<DialogTxt>(notice => told += notice.Text == I18NMgr.GetCurStr(LanguageDefine.Save_Failed) ? 1 : 0);
        // A folder under the name of the unfinished file keeps the record from being written. It
        // stays there to the end of the test.
        Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, "unfinished", "MainGame.ShopData"));
        Data<ShopData>().AddConsumptionAmount(1);
        Game.Run(4);
        Assert.Equal(0, told);
        // A short failure goes unmentioned, and a lasting one is told of once. Visiting the shop
        // and entering a level do not repeat the notice, but finishing the level does.
        Game.Run(12);
        Assert.Equal(1, told);
        Game.Tap<HomeWithSwitchPanel>("Shop");
        Game.WaitFor<ShopPanel>();
        Game.Robot.GoHome();
        Game.Run(2);
        Assert.Equal(1, told);
        Game.Robot.GoToLevel();
        Game.Run(6);
        Assert.Equal(1, told);
        Game.Robot.WinLevel();
        Game.Robot.GoHome();
        Assert.Equal(2, told);
    }

    [Fact]
    public void A_record_that_is_lost_is_told_of_with_the_place_where_its_file_lies()
    {
        var told = new List<string>();
        // The listener has to be there before the start, as the notice comes while the records
        // load.
        Begin(new(Level: 15) { BeforeStart = () => EnumEventSystem.S.Register<DialogTxt>(notice => told.Add(notice.Text)) });
        Game.AllowError("load MainGame.LevelsData");
        Game.Close();
        File.WriteAllText(Path.Combine(Game.Folder, "cache/MainGame.LevelsData"), "damaged");
        // With this copy in place the damaged record would be restored and nothing would be lost.
        File.Delete(Path.Combine(Game.Folder, "cache/last-good/MainGame.LevelsData"));
        Game.Start();
        Game.Step();
        Assert.Single(told, I18NMgr.GetCurStr(LanguageDefine.Save_Damaged, Path.Combine(Game.Folder, "cache", "damaged")));
    }

    [Fact]
    public void A_resting_home_screen_leaves_the_disk_alone()
    {
        Begin(new(Level: 72));
        Game.Robot.GoHome();
        // Names and write times are compared together, so a file that is added, removed or
        // rewritten shows.
        var before = Times();
        Game.Run(5);
        Assert.Equal(before, Times());

        List<(string, DateTime)> Times() => [.. Files.Select(file => (file, File.GetLastWriteTimeUtc(file)))];
    }

    private static string Read(string file) => EncryptUtil.UnAesStr(File.ReadAllText(file), Keys.keyText, Keys.ivText);

    /// <summary>
    /// Encrypts again with the game's own key, so the changed text is read as a proper save and not
    /// as a damaged file.
    /// </summary>
    private void Rewrite(Func<string, string> change)
    {
        foreach (var file in Files) File.WriteAllText(file, EncryptUtil.AesStr(change(Read(file)), Keys.keyText, Keys.ivText));
    }
}
