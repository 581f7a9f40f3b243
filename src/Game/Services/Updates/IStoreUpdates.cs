namespace MainGame;

/// <summary>The store's own way to bring a newer version of the program.</summary>
public interface IStoreUpdates
{
    /// <summary>The ways in which an update can be had now, none when the program is up to date.</summary>
    Task<IReadOnlyCollection<UpdateKind>> Check();

    /// <summary>Ends when the update is there.</summary>
    Task Start(UpdateKind kind);

    /// <summary>Puts an update in place that was loaded while the player played.</summary>
    Task Complete();
}
