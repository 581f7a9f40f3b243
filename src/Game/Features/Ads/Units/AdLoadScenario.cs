namespace MainGame;

/// <summary>Why an ad is loaded. The numbers go into reports.</summary>
public enum AdLoadScenario
{
    Initialization = 1,
    ShowTiming = 2,
    AdConsumed = 3,
    TimerCheck = 4,
}
