/*
 * Uses the save tool's menu to export, wipe and import a save, and feeds it bad names and
 * archives. A wipe or an accepted import makes the program quit, so StartAfterQuit plays the end
 * of that run and starts the next. A refused archive is recognised by the game not quitting.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedSaveToolTests : DebugMenuTest<DataTest>
{
    public PlayedSaveToolTests() => Begin(new(Level: 30) { BeforeStart = () => ABTestBase.Create<DataTest>() });

    [Fact]
    public void An_export_a_wipe_and_an_import_bring_the_same_save_back()
    {
        Items.AddItem(ItemId.Coin, 777);
        var (coins, player) = (Items.GetItemNum(ItemId.Coin), Data<GameData>().uid);
        // A value outside the save folder, to show that the wipe clears preferences too.
        Preferences.SetInt("mark", 1);
        Press("导出", "mine");
        Press("清除数据");
        StartAfterQuit();
        Assert.Equal((1, false), (Data<LevelsData>().GetCurLevel(), Preferences.Has("mark")));

        // Makes the fresh save differ from the export, so the import has something to replace.
        Items.AddItem(ItemId.Coin, 1);
        // No file has this name. The export made above is used instead of the path given.
        Menu.OnFileImported("the earlier export comes first.zip");
        Assert.Empty(Directory.GetDirectories(SaveDataMgr.Folder));
        StartAfterQuit();
        Assert.Equal((30, coins, player), (Data<LevelsData>().GetCurLevel(), Items.GetItemNum(ItemId.Coin), Data<GameData>().uid));
    }

    [Fact]
    public void Hostile_names_and_archives_touch_nothing()
    {
        Game.AllowError("==FolderPick==");
        var save = MemoryZip.Unpack(DataHelper.ExportDataForZip()!);
        // Names that are relative steps or whole paths are refused before the temporary folder is
        // made.
        foreach (var name in new[] { "..", ".", "../../cache", "..\\..", SaveDataMgr.Folder }) Expect("no plain file name", "导出", name);
        Assert.False(Directory.Exists(DataTest.TmpZipFolderPath));

        // In order: no archive, an empty one, one without a save, two with paths that lead out,
        // one that claims more than the limit and one that claims a wrong size.
        byte[][] archives =
        [
            [1, 2, 3],
            MemoryZip.Pack([]),
            MemoryZip.Pack([("letter.txt", [1])]),
            MemoryZip.Pack([.. save, ("../../escaped", [1])]),
            MemoryZip.Pack([.. save, (PrivateFolder.Combine("escaped"), [1])]),
            Claiming(MemoryZip.Pack(save), MemoryZip.MostUnpacked + 1),
            Claiming(MemoryZip.Pack(save), 1_000_000),
        ];
        var path = PrivateFolder.Combine("given.zip");
        foreach (var archive in archives)
        {
            File.WriteAllBytes(path, archive);
            Menu.PickFile(path);
            Assert.False(Game.Host.Engine.IsQuitting);
        }
        // Searches the whole game folder, so an entry written to an unexpected place is found as
        // well.
        Assert.Empty(Directory.GetFiles(Game.Folder, "escaped", SearchOption.AllDirectories));

        Press("导出", "once");
        Expect("exists already", "导出", "once");
        Items.AddItem(ItemId.Hammer, 9);
        var hammers = Items.GetItemNum(ItemId.Hammer);
        Game.Restart();
        // The save still loads after a restart, with the hammers added since.
        Assert.Equal((30, hammers), (Data<LevelsData>().GetCurLevel(), Items.GetItemNum(ItemId.Hammer)));
    }

    /// <summary>The archive's directory gives its last file another size.</summary>
    private static byte[] Claiming(byte[] archive, int size)
    {
        // The last directory header begins at its signature, and the unpacked size stands 24 bytes
        // in. The array is changed in place.
        BitConverter.GetBytes(size).CopyTo(archive, archive.AsSpan().LastIndexOf("PK\x01\x02"u8) + 24);
        return archive;
    }

    /// <summary>The program lives to the end of its frame, where it would save.</summary>
    private void StartAfterQuit()
    {
        Assert.True(Game.Host.Engine.IsQuitting);
        // Lets the quitting frame finish. If it saved, the old data would overwrite the wipe or
        // the import and the checks after the start would fail.
        Game.Step();
        Game.KillAndStart();
    }
}
