using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Starting the game anew within the running program, for records that were replaced.</remarks>
public sealed partial class ApplicationMgr
{
    /// <summary>Reads all records anew and begins with the logo. What was not written yet is written first.</summary>
    public void RestartGame()
    {
        TakeDown();
        SaveDataMgr.S.ReleaseInstance();
        StartAgain().Forget();
    }

    /// <summary>Forgets the player: logs out and begins with empty records.</summary>
    public void ClearGame()
    {
        TakeDown();
        ProgressEraser.EraseAll();
        SaveDataMgr.S.ReleaseInstance();
        EventFile.S.ReleaseInstance();
        StartAgain().Forget();
    }

    /// <summary>Screens, models and systems withdraw their listeners and timers when they go.</summary>
    private void TakeDown()
    {
        EndLifeReport();
        UIMgr.S.CloseAllPanel();
        PlayerArchitecture.Release();
    }

    private async Task StartAgain()
    {
        ShowLogoPanel();
        await Wait.Until(() => logoPanel != null, LogoPatience, Node);
        await RunGameStart();
    }
}
