namespace MainGame;

/// <summary>Hears the attribution service, on the main thread.</summary>
public interface IAttributionListener
{
    void EventSuccessDelegate(string token, string response);

    void EventFailureDelegate(string token, string response);

    /// <summary>The game was installed through a link.</summary>
    void DeferredDeeplinkCallback(string uri);
}
