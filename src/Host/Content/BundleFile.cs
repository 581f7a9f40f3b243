namespace Cardwise.Host;

/// <summary>One file that ships with the game, loose or packed.</summary>
public sealed class BundleFile(string name, Func<byte[]> read)
{
    /// <summary>With its ending, without folders.</summary>
    public string Name { get; } = name;

    public byte[] Read() => read();
}
