namespace Cardwise.Host;

/// <summary>A node with all below it as a picture of its own.</summary>
public static class Snapshot
{
    /// <summary>Saves the node's rectangle as a PNG file with that many pixels to a canvas unit.</summary>
    public static void Save(Node node, string path, float scale = 1) => throw new NotSupportedException($"{node.Name}: {path} {scale}");
}
