namespace MainGame;

public enum HTTPRequestStates
{
    Initial,
    Processing,

    /// <summary>There is a response, whatever it says.</summary>
    Finished,
    Error,
    Aborted,
    TimedOut,
}
