/*
 * Fills the shared AssetDataTable, which tells the loading code what assets exist and which
 * bundles hold them. Init calls ReloadABTable, which empties the table and then takes either the
 * packages built for loose bundles or the tables of the packed folder followed by those of the
 * download folder. Between these two reads, outdated downloads are deleted; two Preferences
 * entries remember which shipped build was seen last.
 */
using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class ResMgr
{
    private const string INNER_RES_BUILDTIME = "eirv_1988520905";
    private const string INNER_RES_PACKAGE = "eirp_1988520905";

    /// <summary>Reads the tables that ship with the game, then the newer ones that were downloaded.</summary>
    public void ReloadABTable()
    {
        var table = AssetDataTable.S;
        table.Reset();
        if (Bundles.AreLoose)
        {
            foreach (var package in AssetTableUtils.BuildEditorDataTable()) table.AddPackage(package);
        }
        else
        {
            LoadTables(table, PackageFolder.Combine(Bundles.PackedFolder));
            // Has to run while the table holds shipped packages alone: the downloads are compared
            // with them, and the first is remembered.
            ProcessNewInstall();
            LoadTables(table, Bundles.DownloadFolder);
        }
        table.SetI18NRes("EN");
    }

    /// <summary>After an update of the program, downloaded bundles that are older than what it brought are deleted.</summary>
    private static void ProcessNewInstall()
    {
        var isNew = CheckIsNewInstall();
        Log.i("Check Is New Install:" + isNew);
        if (!isNew) return;

        var downloaded = new AssetDataTable();
        LoadTables(downloaded, Bundles.DownloadFolder);
        foreach (var unit in ABUnitHelper.CalculateLateList(downloaded, AssetDataTable.S, addNew: false))
            IOHelper.DeleteFile(PathHelper.AssetBundleName2PersistPath(unit.abName));

        // Remembered only after the deletions, so that an interrupted run repeats them at the next
        // start.
        if (AssetDataTable.S.allAssetDataPackages is not [var first, ..]) return;
        Preferences.SetText(INNER_RES_PACKAGE, first.key);
        Preferences.SetText(INNER_RES_BUILDTIME, first.buildTime.ToString(CultureInfo.InvariantCulture));
        Preferences.Save();
    }

    private static bool CheckIsNewInstall()
    {
        var package = AssetDataTable.S.GetAssetDataPackage(Preferences.GetText(INNER_RES_PACKAGE));
        // A remembered package that is gone gives null, which differs from any text and so counts
        // as new.
        return package?.buildTime.ToString(CultureInfo.InvariantCulture) != Preferences.GetText(INNER_RES_BUILDTIME, "-");
    }

    private static void LoadTables(AssetDataTable table, string folder)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, ProjectPathConfig.assetsBundleConfigFile, SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            table.LoadPackageFromFile(file);
    }
}
