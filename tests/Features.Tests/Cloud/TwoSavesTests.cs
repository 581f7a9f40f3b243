/*
 * Checks what TwoSaves.Decide answers when the save on the device meets a copy in the cloud:
 * upload, restore, ask the player or do nothing. Read turns a short text into a SaveContent, and
 * the tests wrap a second one in a CloudCopy, with its records keyed by full type name. The same
 * pair is then judged again and again while the player id and the copy marks change, so the order
 * of the steps within a test matters.
 */
using System.Text;
using Xunit;
using ZendaFramework;
using static MainGame.TwoSaves.Verdict;

namespace MainGame.Tests;

public sealed class TwoSavesTests
{
    private const string Account = "Ana's";

    /// <summary>A save is its levels, words, coins and the ids of its purchases; null cannot be read.</summary>
    /// <param name="isOld">When the save knows no copies because its version kept no marks.</param>
    /// <param name="isSame">When nothing was earned since it went on from another copy.</param>
    /// <param name="isUnknown">When it knows no copy of this account, or has lost a record.</param>
    [Theory]
    [InlineData("English:14", "English:14", Upload, Restore, Ask)]
    [InlineData("English:15 a b", "English:14 a", Upload, Ask, Ask)]
    [InlineData("English:13", "English:14", Ask, Restore, Ask)]
    [InlineData("English:13 a", "English:13 Spanish:2 b a", Ask, Restore, Ask)]
    [InlineData("English:14 words:9", "English:14 words:8", Upload, Ask, Ask)]
    [InlineData("English:14 coins:8", "English:14 coins:9", Ask, Restore, Ask)]
    [InlineData("English:1", "", Upload, Restore, Restore)]
    [InlineData("English:1", "English:14", Restore, Restore, Restore)]
    [InlineData("English:13 a", "English:14", Ask, Ask, Ask)]
    [InlineData("English:50", "English:30 Spanish:25", Ask, Ask, Ask)]
    [InlineData("English:50 a", "English:50 b", Ask, Ask, Ask)]
    [InlineData("English:50 a", null, Ask, Ask, Ask)]
    public void Only_a_save_that_the_other_comes_from_gives_way_unasked(
        string save, string? copy, TwoSaves.Verdict isOld, TwoSaves.Verdict isSame, TwoSaves.Verdict isUnknown)
    {
        // A null copy is read as an empty one and flagged as damaged, so the verdict Ask in its
        // row comes from the flag and not from its contents.
        var (content, other) = (Read(save), Read(copy ?? ""));
        var records = new IDataClass[] { other.Player, other.Levels, other.Items, other.Shop }.ToDictionary(record => record.GetType().FullName!);
        var cloud = new CloudCopy(other.Player.uid, 0, [], records) { Mark = "there", IsDamaged = copy == null };
        Assert.Equal(isOld, Decide(null));
        // With another player id and no marks, nothing links the save to the copy any more.
        content.Player.SetUserId("another player");
        Assert.Equal(isUnknown, Decide(null));
        Assert.Equal(isSame, Decide(new() { agreed = new() { mark = "before", earned = content.Earned } }));
        // The cloud still holds the very mark that was agreed on, so the save comes from that copy
        // and may replace it, whatever either contains.
        Assert.Equal(Upload, Decide(new() { agreed = new() { mark = "there" } }));
        // The agreed mark is out of date, but the mark in the cloud is one that this save has
        // sent, which counts just as much.
        Assert.Equal(Upload, Decide(new() { agreed = new() { mark = "before" }, sent = new() { mark = "there" } }));
        content.Player.ForgetCopies();
        Assert.Equal(isUnknown, Decide(null));
        // Without a copy the flag decides: true lets the save go up, false leads to Nothing.
        Assert.Equal(Upload, TwoSaves.Decide(content, Account, (true, null)));
        Assert.Equal(Nothing, TwoSaves.Decide(content, Account, (false, null)));

        // The same player's copy in which nothing was earned since the two agreed asks nothing.
        content.Player.SetUserId(other.Player.uid);
        Assert.Equal(isSame, Decide(new() { agreed = new() { mark = "before", earned = content.Earned } }));
        // Now it is the copy that has earned nothing since. For "English:15 a b" against
        // "English:14 a" the verdict turns from Ask into Upload, while "English:13" against
        // "English:14" stays at Restore.
        Assert.Equal(isSame == Ask ? isOld : isSame, Decide(new() { agreed = new() { mark = "before", earned = other.Earned } }));

        TwoSaves.Verdict Decide(CopyMarks? marks)
        {
            // Null leaves the marks as they are and does not clear them, which is why ForgetCopies
            // is called before the last Decide(null).
            if (marks != null) content.Player.SetCopyMarks(Account, marks);
            return TwoSaves.Decide(content, Account, (true, cloud));
        }
    }

    [Theory]
    [InlineData("""{"hasOpenChoice":false,"lacksRecord":false,"chosenOverCopy":"x"}""", true)]
    [InlineData("""{"hasOpenChoice":true,"lacksRecord":false,"chosenOverCopy":""}""", false)]
    [InlineData("""{"hasOpenChoice":false,"lacksRecord":true,"chosenOverCopy":""}""", false)]
    public void What_an_older_version_has_left_open_stays_open(string player, bool mayUpload)
    {
        var save = Read("English:14") with { Player = SerializeHelper.ReadJson<GameData>(new MemoryStream(Encoding.UTF8.GetBytes(player))) };
        // The copy shares the levels, items and shop of the save and has the same player id, so
        // only the flags read from the JSON can make the verdicts differ.
        var records = new IDataClass[] { new GameData(), save.Levels, save.Items, save.Shop }.ToDictionary(record => record.GetType().FullName!);
        Assert.Equal(mayUpload ? Upload : Ask, TwoSaves.Decide(save, Account, (true, new CloudCopy(save.Player.uid, 0, [], records))));
    }

    private static SaveContent Read(string save)
    {
        var content = new SaveContent(new(), new(), new(), new());
        // Empty entries are dropped, so "" gives a fresh save and not a purchase with an empty id.
        foreach (var part in save.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => part.Split(':')))
        {
            // The two fixed words must be tried before the general pair, or Enum.Parse would throw
            // on "words". "English:13 Spanish:2 b a" gives two levels and the purchases b and a.
            if (part is ["words", var words]) content.Player.wordStatisticalDic[4] = int.Parse(words);
            else if (part is ["coins", var coins]) content.Items.itemMaps[ItemId.Coin] = int.Parse(coins);
            else if (part is [var language, var level]) content.Levels.lanCurLevel[Enum.Parse<AllLanguage>(language)] = int.Parse(level);
            else content.Items.TryAddPurchase(part[0]);
        }
        return content;
    }
}
