/*
 * Makes a uniquely named folder and deletes it with its content on disposal; the sorted list of
 * names leaves out subfolders.
 */
namespace ZendaFramework.Tests;

/// <summary>A folder of its own for one test.</summary>
public sealed class TemporaryFolder : IDisposable
{
    private readonly string path = Directory.CreateTempSubdirectory("framework-test-").FullName;

    public string File(string name) => Path.Combine(path, name);

    public string[] FileNames => [.. Directory.GetFiles(path).Select(file => Path.GetFileName(file)!).Order()];

    public void Dispose() => Directory.Delete(path, recursive: true);
}
