/*
 * Each call returns an already completed task; Check gives an empty collection, so callers find no
 * update to start.
 */
namespace MainGame;

/// <summary>No store looks after this program.</summary>
public sealed class NoStoreUpdates : IStoreUpdates
{
    public Task<IReadOnlyCollection<UpdateKind>> Check() => Task.FromResult<IReadOnlyCollection<UpdateKind>>([]);

    public Task Start(UpdateKind kind) => Task.CompletedTask;

    public Task Complete() => Task.CompletedTask;
}
