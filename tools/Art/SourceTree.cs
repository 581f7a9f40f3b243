namespace Cardwise.Art;

/// <summary>The two folders the tool works between: its own sources and the content that ships.</summary>
public sealed record SourceTree(string Sources, string Content)
{
    public static SourceTree Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Cardwise.slnx")))
                return new SourceTree(Path.Combine(folder.FullName, "tools", "Art"), Path.Combine(folder.FullName, "content"));
        throw new DirectoryNotFoundException("This tool runs from the source tree: it writes into the tree's content folder.");
    }

    /// <summary>Builds a folder of <c>content</c> anew. What an earlier build left there goes when the new one is whole.</summary>
    /// <param name="build">Fills an empty folder.</param>
    public void Rebuild(string name, Action<string> build)
    {
        // Beside its place, as a folder cannot be moved to another disk.
        var (made, target) = (Path.Combine(Content, $"{name}-made"), Path.Combine(Content, name));
        Clear(made);
        Directory.CreateDirectory(made);
        try
        {
            build(made);
        }
        catch
        {
            Clear(made);
            throw;
        }
        Clear(target);
        Directory.Move(made, target);

        static void Clear(string folder)
        {
            if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        }
    }
}
