/*
 * Turns app events into entries of the shared event file under one service name, and calls back
 * from within Init instead of later.
 */
namespace MainGame;

/// <summary>Ready at once; its events go to the <see cref="EventFile"/>.</summary>
public sealed class FileAppEvents : IAppEvents
{
    public const string Service = "app-events";

    public bool IsInitialized { get; private set; }

    public void Init(Action done)
    {
        IsInitialized = true;
        done();
    }

    public void ActivateApp() => EventFile.S.Write(Service, "activate_app");

    public void LogAppEvent(string name, float? valueToSum, Dictionary<string, object?>? parameters)
    {
        var pairs = parameters?.ToArray() ?? [];
        // A sum becomes one more pair at the end: 2.5 adds value_to_sum with 2.5.
        EventFile.S.Write(Service, name, valueToSum is { } value ? [.. pairs, new("value_to_sum", value)] : pairs);
    }
}
