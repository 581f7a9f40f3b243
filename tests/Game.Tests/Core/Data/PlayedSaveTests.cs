using System.Text.RegularExpressions;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedSaveTests : PlayedTest
{
    [Theory]
    [InlineData(int.MaxValue)]
    [InlineData(int.MinValue)]
    [InlineData(-1)]
    public void The_game_starts_whatever_numbers_its_save_holds(int number)
    {
        Begin(new(Level: 72));
        Game.Close();
        var keys = Settings.Section<SaveFileSettings>("saveFiles");
        foreach (var file in Directory.GetFiles(Path.Combine(Game.Folder, "cache")))
        {
            var text = EncryptUtil.UnAesStr(File.ReadAllText(file), keys.keyText, keys.ivText);
            File.WriteAllText(file, EncryptUtil.AesStr(Regex.Replace(text, @"(?<="":)-?\d+(?=[,}])", $"{number}"), keys.keyText, keys.ivText));
        }

        Game.Start();
        Assert.False(Game.IsOpen<LogoPanel>());
        Assert.InRange(Data<ItemData>().GetItemNum(ItemId.Coin), 0, int.MaxValue);
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_told_of_once()
    {
        Begin(new(Level: 15));
        Game.AllowError("save data error");
        var told = 0;
        EnumEventSystem.S.Register(EventID.DialogTxt, (_, args) => told += Equals(args[0], I18NMgr.GetCurStr(LanguageDefine.Save_Failed)) ? 1 : 0);
        Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, "unfinished", "MainGame.ShopData"));
        Data<ShopData>().AddConsumptionAmount(1);
        Game.Run(12);
        Assert.Equal(1, told);
    }
}
