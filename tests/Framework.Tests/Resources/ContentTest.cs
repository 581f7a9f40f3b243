using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

/// <summary>Gives each test a content folder of its own.</summary>
public abstract class ContentTest : EngineTest
{
    private readonly string shipped = PackageFolder.Path;

    protected ContentTest() => PackageFolder.Path = Content;

    protected string Content { get; } = Directory.CreateTempSubdirectory("content-test-").FullName;

    public override void Dispose()
    {
        base.Dispose();
        PackageFolder.Path = shipped;
        Directory.Delete(Content, recursive: true);
    }

    protected void Write(string path, string text)
    {
        var file = Path.Combine(Content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
