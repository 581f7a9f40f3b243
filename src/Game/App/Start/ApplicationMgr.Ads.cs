using ZendaFramework;

namespace MainGame;

public sealed partial class ApplicationMgr
{
    private const int LastLevelWithoutAds = 3;

    /// <summary>A new player's ads start when he finishes his lessons, unless a cloud copy has carried him past them.</summary>
    private static void StartAds()
    {
        GameAdMgr.S.Init();
        if (VersionMgr.S.isNewUser && SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() <= LastLevelWithoutAds) return;
        Log.i("开始加载广告");
        // The layer takes a few frames, and is ready before the logo has gone.
        GameAdMgr.S.InitAds(SaveDataMgr.S.GetData<ItemData>().BuyedNoAds());
    }
}
