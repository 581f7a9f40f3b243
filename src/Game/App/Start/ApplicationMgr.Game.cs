using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class ApplicationMgr
{
    private const int LastLevelWithoutHome = 3;

    protected override async Task StartGame()
    {
        _ = PlayerArchitecture.S;
        SaveDataMgr.S.TryBeginNewDay();
        await Wait.Seconds(0.2f, Node);
        logoPanel?.SetFillValue(1, 0);
        logoPanel?.PlayPlaneAni();
        await Wait.Seconds(1.1f, Node);
        AudioHelper.PlayBGM();
        UIMgr.S.OpenTopPanel<EffectPanel>();
        UIMgr.S.OpenTopPanel<DialogPanel>();
        PlayerArchitecture.S.GetSystem<FeatureSystem>().RefreshFeatureState();
        UIMgr.S.OpenPanel<HomePanel>(panel => ShowFirstScreen((HomePanel)panel));
    }

    /// <summary>New players go straight into their level; the home screen waits behind it.</summary>
    private void ShowFirstScreen(HomePanel home)
    {
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        home.isOpenGamePanel = level <= LastLevelWithoutHome;
        if (!home.isOpenGamePanel)
        {
            CloseLogoPanel();
            return;
        }
        var system = PlayerArchitecture.S.GetSystem<LevelSystem>();
        var config = system.GetLevelConfig(level);
        GameUIHelper.OpenGamePanel(config, system.GetCardData(config, true), callBack: CloseLogoPanel);
    }
}
