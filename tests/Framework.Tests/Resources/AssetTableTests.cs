/*
 * Checks the table that tells which bundle holds an asset, from naming packages to choosing
 * between shipped and downloaded versions. Tests that need real bundles write content, publish it
 * under a version number and let ResMgr.Init load the tables; the others fill AssetDataTable by
 * hand. A downloaded table must be both sound and newer than the shipped one to count.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

public sealed class AssetTableTests : ContentTest
{
    /// <summary>
    /// A bundle belongs to its first folder, except under i18res and subres, where the next folder
    /// is included. The key puts that folder in brackets, while the path leaves it plain.
    /// </summary>
    [Theory]
    [InlineData("sprites/cards", "sprites", "sprites")]
    [InlineData("i18res/es/panels", "i18res/[es]", "i18res/es")]
    [InlineData("lands/subres/paris/photos", "lands/subres/[paris]", "lands/subres/paris")]
    public void Bundles_belong_to_the_package_that_their_name_tells(string bundle, string key, string path) =>
        Assert.Equal((key, path), BundleNames.GetPackageKeyFromABName(bundle));

    /// <summary>Downloaded tables lie in the player's folder, where anything may have happened to them.</summary>
    [Theory]
    [InlineData("cut off")]
    [InlineData("other bytes")]
    [InlineData("a way out", "../../outside")]
    [InlineData("a circle", "words/main", "words/main")]
    [InlineData("older")]
    public void A_downloaded_table_that_is_no_good_changes_nothing(string trouble, string name = "words/main", string? needs = null)
    {
        Write("words/list.txt", "one two");
        Publish(5);
        // Version 6 would win over the published 5 if the table were sound, so the refusal must
        // come from its damage; "older" is sound but loses by its version 4.
        var package = new AssetDataPackage("words", "words", trouble == "older" ? 4 : 6);
        package.AddAssetBundleName(name, needs == null ? [] : [needs], "", 0, 0);
        package.AddAssetData(new("other", eResType.kABAsset, 0));
        var path = Path.Combine(Bundles.DownloadFolder, "words", ProjectPathConfig.assetsBundleConfigFile);
        Assert.True(package.Save(Bundles.DownloadFolder));
        var bytes = File.ReadAllBytes(path);
        if (trouble == "cut off") File.WriteAllBytes(path, bytes[..^5]);
        // The first four bytes stay and the rest are inverted, so the file keeps its length and
        // its beginning.
        if (trouble == "other bytes") File.WriteAllBytes(path, [.. bytes[..4], .. bytes[4..].Select(value => (byte)~value)]);

        ResMgr.S.Init();
        Assert.Equal("one two", TextAssets.Read("list"));
        // The downloaded table alone lists "other", so finding it would show that some of that
        // table had been taken in.
        Assert.Null(AssetDataTable.S.GetAssetData("other"));
    }

    [Fact]
    public void An_update_of_the_program_replaces_older_downloads()
    {
        Write("words/list.txt", "shipped");
        Publish(1);
        ResMgr.S.Init();
        Write("words/list.txt", "downloaded");
        Publish(2);
        var folder = Directory.CreateDirectory(Path.Combine(Bundles.DownloadFolder, "words")).FullName;
        // The table and bundle of version 2 are laid in the download folder whole, so version 3
        // must win by its number and not because the download is damaged.
        File.WriteAllBytes(Path.Combine(folder, ProjectPathConfig.assetsBundleConfigFile), TakeAway("words/" + ProjectPathConfig.assetsBundleConfigFile));
        File.WriteAllBytes(Path.Combine(folder, "main"), TakeAway("words/main"));
        Write("words/list.txt", "shipped later");
        Publish(3);

        ResMgr.S.Init();
        Assert.Equal("shipped later", TextAssets.Read("list"));
    }

    [Fact]
    public void Only_the_chosen_language_is_searched()
    {
        foreach (var language in new[] { "en", "es" }) AssetDataTable.S.AddAssetBundleName($"i18res/{language}/panels", [], "", 0, 0, out _);
        foreach (var package in AssetDataTable.S.allAssetDataPackages) package.AddAssetData(new("title" + package.key, eResType.kABAsset, 0));
        AssetDataTable.S.SetI18NRes("es");
        // The name is matched without regard to case, and the key of the chosen package is part of
        // it, so each language has an asset of its own.
        Assert.NotNull(AssetDataTable.S.GetAssetData("titleI18RES/[ES]"));
        Assert.Null(AssetDataTable.S.GetAssetData("titlei18res/[en]"));
    }

    [Fact]
    public void A_table_that_is_reset_empties_its_packages_too()
    {
        AssetDataTable.S.AddAssetBundleName("words/main", [], "", 0, 0, out var package);
        AssetDataTable.S.Reset();
        Assert.Empty(AssetDataTable.S.allAssetDataPackages);
        // The package reference was taken before the reset, so this looks into the old object and
        // not merely at the table's emptied list.
        Assert.Empty(package!.GetAllABUnit());
        Assert.Null(package.GetAssetData("words/main"));
    }

    [Theory]
    [InlineData(false, "newer later")]
    [InlineData(true, "unknown newer later")]
    public void Late_bundles_are_told_from_the_last_to_the_first(bool addNew, string late)
    {
        // The old table holds four bundles with md5 "a" and time 5. A bundle is late if its md5
        // differs and its time is greater: "same" fails on the first, "older" on the second. One
        // that the old table lacks counts only with addNew.
        var (old, table) = (new AssetDataTable(), new AssetDataTable());
        foreach (var name in new[] { "later", "same", "older", "newer" }) old.AddAssetBundleName("words/" + name, [], "a", 0, 5, out _);
        Add("later", "b", 6);
        Add("same", "a", 6);
        Add("older", "b", 4);
        Add("newer", "b", 9);
        Add("unknown", "b", 1);
        // The list runs against the order of adding, so "unknown", added last, comes first.
        Assert.Equal(late.Split(' '), ABUnitHelper.CalculateLateList(old, table, addNew).Select(unit => unit.abName["words/".Length..]));

        void Add(string name, string md5, long time) => table.AddAssetBundleName("words/" + name, [], md5, 0, time, out _);
    }

    [Fact]
    public void A_packed_table_tells_where_an_asset_lies()
    {
        Write("words/list.txt", "one two");
        Publish(1);
        ResMgr.S.Init();
        // "List" finds the asset made from list.txt: neither the case nor the file's ending
        // matters to the lookup.
        var path = AssetDataTable.S.GetAssetBundlePath("List");
        Assert.EndsWith("/words/main", path);
        Assert.True(File.Exists(path));
    }
}
