/*
 * Checks the real content and not a test folder: names must raise no problem, and each asset
 * listed in the tables must load through one loader.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

public sealed class ShippedContentTests : EngineTest
{
    [Fact]
    public void No_two_files_have_the_same_name() => Assert.Empty(ContentCheck.Problems());

    [Fact]
    public void Everything_that_ships_can_be_loaded_by_name()
    {
        ResMgr.S.Init();
        var loader = ResLoader.Allocate("test");
        foreach (var asset in AssetDataTable.S.allAssetDataPackages.SelectMany(package => package.GetSerializeData().assetDataArray)) loader.Add2Load(asset.assetName);
        loader.LoadSync();
        Assert.True(loader.IsAllResLoadSuccess());
        // Lines about the language change are allowed; any other logged line fails the test.
        Assert.DoesNotContain(Logged, line => !line.StartsWith("change i18n", StringComparison.Ordinal));
    }
}
