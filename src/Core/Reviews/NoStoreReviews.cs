namespace MainGame;

/// <summary>No store collects reviews of this program.</summary>
public sealed class NoStoreReviews : IStoreReviews
{
    public Task<string> Request() => Task.FromResult("");

    public Task Launch(string flow) => Task.CompletedTask;
}
