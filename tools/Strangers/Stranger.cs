namespace Cardwise.Strangers;

/// <summary>Somebody who wants to harm the server or those who use it. A new one is a class of its own and a line here.</summary>
public abstract class Stranger
{
    public static IReadOnlyList<Stranger> All { get; } =
        [new Dawdlers(), new Chatterers(), new AccountMakers(), new Guesser(), new Cheat(), new Vandal(), new Hoarder()];

    public string Name => GetType().Name;

    public async Task<List<Finding>> Play(Terms terms)
    {
        var folder = Directory.CreateTempSubdirectory("cardwise-server-").FullName;
        try
        {
            return await Play(terms, folder);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <param name="folder">An empty one for the server.</param>
    protected abstract Task<List<Finding>> Play(Terms terms, string folder);
}
