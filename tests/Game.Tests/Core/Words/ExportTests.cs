/*
 * Exports the best words, reads the file back and checks that they run from 11 down to 2, where
 * length counts cards and not characters: QUEEN has 4, because QU is one card.
 */
using Cardwise.Host;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ExportTests : PlayerTest
{
    [Fact]
    public void The_exported_best_words_begin_with_the_longest()
    {
        Assert.True(new GameSearchHelper(PlayerArchitecture.S.GetModel<WordMapModel>(), TableMgr.S.tableCfg).ExportLengthx());
        var list = JsonHelper.ToObject<List<Lengthx>>(File.ReadAllText(PrivateFolder.Combine("Res/FolderMode/Words/score/Lengthx.json")))!;
        Assert.Equal((11, 2), (list[0].length, list.FindLast(entry => !entry.word.Contains("QU"))!.length));
        Assert.Equal(4, list.Find(entry => entry.word == "QUEEN")!.length);
    }
}
