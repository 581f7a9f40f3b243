namespace MainGame;

/// <summary>The second analytics service, which also counts how often the game is opened.</summary>
public interface IAppEvents
{
    bool IsInitialized { get; }

    void Init(Action done);

    void ActivateApp();

    void LogAppEvent(string name, float? valueToSum, Dictionary<string, object?>? parameters);
}
