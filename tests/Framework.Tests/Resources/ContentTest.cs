using Cardwise.Host;

namespace ZendaFramework.Tests.Resources;

/// <summary>Gives each test a content folder of its own.</summary>
public abstract class ContentTest : EngineTest
{
    private readonly string shipped = PackageFolder.Path;

    protected ContentTest()
    {
        // The settings are read once, from what ships.
        _ = AppConfig.S;
        PackageFolder.Path = Content;
    }

    protected string Content { get; } = Directory.CreateTempSubdirectory("content-test-").FullName;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Content, recursive: true);
        if (Directory.Exists(Published)) Directory.Delete(Published, recursive: true);
        PackageFolder.Path = shipped;
    }

    private string Published => Content + "-published";

    /// <summary>Packs the content as for a published program, which is used from now on.</summary>
    protected void Publish(long buildTime)
    {
        PackageFolder.Path = Content;
        ContentPacker.Pack(Published, buildTime);
        PackageFolder.Path = Published;
    }

    /// <summary>Deletes a packed bundle and gives what it was.</summary>
    protected byte[] TakeAway(string bundle)
    {
        var path = Path.Combine(Published, Bundles.PackedFolder, bundle);
        var content = File.ReadAllBytes(path);
        File.Delete(path);
        return content;
    }

    protected void RunUntil(Func<bool> isOver)
    {
        for (var left = 5000; left > 0 && !isOver(); left--)
        {
            Frames(1, 0.001f);
            Thread.Sleep(1);
        }
        Assert.True(isOver());
    }

    protected void Write(string path, string text)
    {
        var file = Path.Combine(Content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
