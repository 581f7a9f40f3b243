using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

public sealed class AssetTableTests : ContentTest
{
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
        var package = new AssetDataPackage("words", trouble == "older" ? 4 : 6);
        package.AddAssetBundle(new(name, needs == null ? [] : [needs]));
        package.AddAssetData(new("other", 0));
        var path = Path.Combine(Directory.CreateDirectory(Path.Combine(Bundles.DownloadFolder, "words")).FullName, ProjectPathConfig.assetsBundleConfigFile);
        AssetTableFile.Write(path, package);
        var bytes = File.ReadAllBytes(path);
        if (trouble == "cut off") File.WriteAllBytes(path, bytes[..^5]);
        if (trouble == "other bytes") File.WriteAllBytes(path, [.. bytes[..4], .. bytes[4..].Select(value => (byte)~value)]);

        ResMgr.S.Init();
        Assert.Equal("one two", TextAssets.Read("list"));
        Assert.False(AssetDataTable.S.HasAsset("other"));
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
        foreach (var language in new[] { "en", "es" }) AssetDataTable.S.AddAssetBundle(new($"i18res/{language}/panels", []));
        foreach (var package in AssetDataTable.S.allAssetDataPackages) package.AddAssetData(new("title" + package.key, 0));
        AssetDataTable.S.SetI18NRes("es");
        Assert.True(AssetDataTable.S.HasAsset("titleI18RES/[ES]"));
        Assert.False(AssetDataTable.S.HasAsset("titlei18res/[en]"));
    }
}
