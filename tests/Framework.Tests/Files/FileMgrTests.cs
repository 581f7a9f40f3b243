/*
 * Checks where files are found: in the package folder, in the folder for fetched files, or inside
 * a zip archive. Each test gets a temporary folder as its package, because PackageFolder.Path is
 * static and would otherwise point at the real one. PathHelper turns bundle names into paths and
 * back, and FileMgr reads what lies there.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

public sealed class FileMgrTests : EngineTest
{
    private readonly TemporaryFolder package = new();
    /// <summary>
    /// Field initialisers run before the constructor body, so this still catches the path that the
    /// constructor then replaces.
    /// </summary>
    private readonly string realPackage = PackageFolder.Path;

    public FileMgrTests() => PackageFolder.Path = package.File("");

    public override void Dispose()
    {
        PackageFolder.Path = realPackage;
        package.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_fetched_file_goes_before_the_packed_one()
    {
        Directory.CreateDirectory(package.File("export_bundles"));
        File.WriteAllText(package.File("export_bundles/lands"), "packed");
        Assert.Equal("packed", File.ReadAllText(PathHelper.AssetsBundleName2Path("lands")));
        Assert.Equal("packed"u8, FileMgr.S.ReadSync("export_bundles/lands")!);

        Directory.CreateDirectory(PathHelper.persistentDataPath4Res + "export_bundles");
        File.WriteAllText(PathHelper.AssetBundleName2PersistPath("lands"), "fetched");
        Assert.Equal("fetched", File.ReadAllText(PathHelper.AssetsBundleName2Path("lands")));
        Assert.Equal("fetched"u8, FileMgr.S.ReadSync("export_bundles/lands")!);

        // Part of the name is enough for the search, and a single path comes back although lands
        // now lies in both folders.
        Assert.Equal("lands", PathHelper.AssetsBundlePath2Name(Assert.Single(FileMgr.S.GetFileInInner("ands"))));
        Assert.Null(FileMgr.S.ReadSync("export_bundles/missing"));
    }

    [Fact]
    public void A_file_found_in_an_archive_is_read_by_its_path()
    {
        var zip = package.File("pack.zip");
        File.WriteAllBytes(zip, MemoryZip.Pack([("assets/table.bin", "rows"u8.ToArray()), ("assets/other.txt", [])]));

        // The path that the search gives can be opened as it is; "/!/" parts the archive's own
        // path from the entry's name.
        using var reader = new StreamReader(FileMgr.S.OpenReadStream(Assert.Single(FileMgr.S.GetFileInZip(zip, "table.bin")))!);
        Assert.Equal("rows", reader.ReadToEnd());
        Assert.Null(FileMgr.S.OpenReadStream(zip + "/!/assets/missing"));
    }

    /// <summary>
    /// Only what follows the last dot is dropped, so a.b.c gives a.b, and a dot at the very start
    /// begins a name, not an ending.
    /// </summary>
    [Theory]
    [InlineData("x/y/z.bytes", "x/y/z", "z")]
    [InlineData("a.b.c", "a.b", "a.b")]
    [InlineData(".hidden", ".hidden", ".hidden")]
    public void Names_without_endings(string path, string whole, string last)
    {
        Assert.Equal(whole, PathHelper.FileNameWithoutSuffix(path));
        Assert.Equal(last, PathHelper.PathLastFolderName(path));
    }
}
