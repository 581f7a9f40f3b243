namespace ZendaFramework;

/// <summary>How far a record is with its load.</summary>
public enum eResState : short
{
    /// <summary>Not loaded: at the start, after a failure, after a release.</summary>
    kWaiting = 0,
    kLoading = 1,
    kReady = 2,

    /// <summary>Reserved; no record enters it.</summary>
    kDisposing = 4,
}

public static class eResStateExtensions
{
    public static bool isReady(this eResState value) => value == eResState.kReady;
}
