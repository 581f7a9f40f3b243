using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Starts an application in four steps, one after another, and logs how far each of them came.</summary>
public abstract class AbstractApplicationMgr<T> : TBehaviourSingleton<T>
    where T : AbstractApplicationMgr<T>, new()
{
    private const float LongestStep = 10;
    private const float LongestGameStart = 30;

    protected TimeDebugger timeDebugger { get; } = new();

    public async Task StartApp()
    {
        timeDebugger.StartRecord();
        await StartStep.Run("app environment", LongestStep, InitAppEnvironment);
        timeDebugger.ShowCostTime("init app env");
        await StartStep.Run("framework", LongestStep, InitFramework);
        timeDebugger.ShowCostTime("init framework");
        await StartStep.Run("outside services", LongestStep, InitThirdSDK);
        timeDebugger.ShowCostTime("init third lib");
        await StartStep.Run("questions", float.PositiveInfinity, AskPlayer);
        await RunGameStart();
    }

    /// <summary>The last step alone, as a soft restart needs it.</summary>
    protected Task RunGameStart() => StartStep.Run("game", LongestGameStart, StartGame);

    protected abstract void ShowLogoPanel();

    protected abstract Task InitAppEnvironment();

    protected abstract Task InitFramework();

    protected abstract Task InitThirdSDK();

    /// <summary>What the player has to answer before the game begins; he may take his time.</summary>
    protected abstract Task AskPlayer();

    protected abstract Task StartGame();
}
