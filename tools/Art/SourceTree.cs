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

    /// <summary>An empty folder below <c>content</c>: what an earlier build left there is gone.</summary>
    public string FreshFolder(string name)
    {
        var path = Path.Combine(Content, name);
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
        Directory.CreateDirectory(path);
        return path;
    }
}
