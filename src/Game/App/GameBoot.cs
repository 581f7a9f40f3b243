using ZendaFramework;

namespace MainGame;

/// <summary>Starts the game on the player's current level, and goes on with the next one after every win.</summary>
public static class GameBoot
{
    public static void Begin()
    {
        Layouts.Types.Add(typeof(GameBoot).Assembly);
        ResMgr.S.Init();
        I18NMgr.S.Init();
        MyButton.ClickSound = AudioHelper.PlaySound;
        AudioHelper.PlayBGM();
        EnumEventSystem.S.Register(EventID.SettlePanelClose, static (_, _) => PlayCurrentLevel());
        PlayCurrentLevel();
    }

    private static void PlayCurrentLevel()
    {
        UIMgr.S.ClosePanel<GamePanel>();
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(level));
    }
}
