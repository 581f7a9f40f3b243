using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class ResMgr
{
    /// <summary>Whether the asset is on this machine, so that it can be loaded without a download.</summary>
    public bool CheckResReady(string resName) =>
        AppConfig.S.loadInEditor || (AssetDataTable.S.GetABUnit(resName) is { } unit && PathHelper.ResExistInLocal(unit.abName));

    public bool CheckResReady(IEnumerable<string> resList) => resList.All(CheckResReady);

    /// <summary>True when all are there. Otherwise the missing ones are downloaded, and only then is the callback called.</summary>
    public bool CheckResReadyAndDownload(IEnumerable<string> resList, Action<bool>? callback)
    {
        var missing = resList.Where(name => !CheckResReady(name)).ToList();
        if (missing.Count > 0) TryDownloadRemoteRes(missing, callback);
        return missing.Count == 0;
    }

    /// <summary>
    /// Downloads the bundles that hold these assets. The callback hears whether all of them are there now; one that no table knows
    /// never is. It is called once: when all downloads have ended or, if that is earlier, after <paramref name="atMost"/> seconds,
    /// while they go on.
    /// </summary>
    public void TryDownloadRemoteRes(IEnumerable<string> resList, Action<bool>? callback, float atMost = float.PositiveInfinity)
    {
        if (AppConfig.S.loadInEditor)
        {
            callback?.Invoke(true);
            return;
        }

        var loader = ResLoader.Allocate("ResPackageHolder");
        var units = resList.Select(AssetDataTable.S.GetABUnit).ToList();
        foreach (var unit in units.OfType<ABUnit>().DistinctBy(unit => unit.abName))
        {
            var name = ResPackageHandler.AssetName2ResName(unit.abName);
            loader.Add2Load(name);
            GetRes<HotUpdateRes>(name)!.SetUpdateInfo(unit);
        }

        var hasAnswered = false;
        loader.LoadAsync(() =>
        {
            var isThere = !units.Contains(null) && loader.IsAllResLoadSuccess();
            loader.Recycle2Cache();
            Answer(isThere);
        });
        if (!hasAnswered && float.IsFinite(atMost)) AnswerInTime().Forget();

        void Answer(bool isThere)
        {
            if (hasAnswered) return;
            hasAnswered = true;
            callback?.Invoke(isThere);
        }

        async Task AnswerInTime()
        {
            await Wait.RealSeconds(atMost);
            Answer(false);
        }
    }
}
