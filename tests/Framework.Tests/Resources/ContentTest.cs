using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

/// <summary>Gives each test a content folder and a player's folder of its own.</summary>
public abstract class ContentTest : EngineTest
{
    private readonly string shipped = PackageFolder.Path;
    private readonly string players = PrivateFolder.Path;

    protected ContentTest()
    {
        PackageFolder.Path = Content;
        PrivateFolder.Path = Directory.CreateDirectory(Content + "-player").FullName;
    }

    protected string Content { get; } = Directory.CreateTempSubdirectory("content-test-").FullName;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(PackageFolder.Path, recursive: true);
        Directory.Delete(PrivateFolder.Path, recursive: true);
        PackageFolder.Path = shipped;
        PrivateFolder.Path = players;
    }

    protected void Write(string path, string text)
    {
        var file = Path.Combine(Content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
