using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class TwoSavesTests
{
    /// <summary>A save is its levels and the ids of its purchases, or "damaged" when one of its records began anew.</summary>
    [Theory]
    [InlineData("English:14", "English:14", TwoSaves.Verdict.Upload)]
    [InlineData("English:15 a b", "English:14 a", TwoSaves.Verdict.Upload)]
    [InlineData("English:13", "English:14", TwoSaves.Verdict.Restore)]
    [InlineData("English:13 a", "English:13 Spanish:2 b a", TwoSaves.Verdict.Restore)]
    [InlineData("English:1", "", TwoSaves.Verdict.Upload)]
    [InlineData("English:13 a", "English:14", TwoSaves.Verdict.Ask)]
    [InlineData("English:50", "English:30 Spanish:25", TwoSaves.Verdict.Ask)]
    [InlineData("English:50 a", "English:50 b", TwoSaves.Verdict.Ask)]
    [InlineData("English:50 a", null, TwoSaves.Verdict.Ask)]
    [InlineData("English:14 damaged", "English:14", TwoSaves.Verdict.Ask)]
    [InlineData("English:1 damaged", "English:14", TwoSaves.Verdict.Restore)]
    public void Only_a_save_that_holds_the_other_takes_its_place_unasked(string save, string? copy, TwoSaves.Verdict expected)
    {
        var content = Read(copy ?? "");
        var records = new IDataClass[] { content.Levels, content.Items, content.Shop }.ToDictionary(record => record.GetType().FullName!);
        var cloud = new CloudCopy("", 0, [], records) { Mark = "new", IsDamaged = copy == null };
        Assert.Equal(expected, TwoSaves.Compare(Read(save), cloud, chosenOver: "old"));
        Assert.Equal(TwoSaves.Verdict.Upload, TwoSaves.Compare(Read(save), cloud, chosenOver: "new"));
    }

    private static SaveContent Read(string save)
    {
        var content = new SaveContent(new(), new(), new()) { LacksRecord = save.Contains("damaged") };
        foreach (var part in save.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => part.Split(':')))
        {
            if (part is [var language, var level]) content.Levels.lanCurLevel[Enum.Parse<AllLanguage>(language)] = int.Parse(level);
            else if (part[0] != "damaged") content.Items.TryAddPurchase(part[0]);
        }
        return content;
    }
}
