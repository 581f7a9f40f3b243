/*
 * Writes a settings file with one wrong value, reads both sections from it and expects a single
 * refusal that names the file, the line and the section.
 */
using Xunit;
using ZendaFramework;

namespace Cardwise.Server.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly string path = Path.GetTempFileName();

    public void Dispose() => File.Delete(path);

    [Theory]
    [InlineData("ownServer", "'mostConnections': 0")]
    [InlineData("ownServer", "'connectionsOfOne': 'many'")]
    [InlineData("ownServer", "'requestsAMinute': -1")]
    [InlineData("ownServer", "'stallSeconds': NaN")]
    [InlineData("ownServer", "'publicAddress': 'cards.example'")]
    [InlineData("server", "'ReleaseMode': {'address': 'localhost:5080'}")]
    public void What_no_server_runs_with_is_refused_by_file_and_line(string section, string wrong)
    {
        File.WriteAllText(path, $"{{\n'{section}': {{\n{wrong}\n}}}}");
        var refusals = new List<string>();
        var file = new SettingsFile(path, refusals.Add);
        // Both sections are read in each case. The one that the file does not have must not be
        // refused, or Single would fail.
        file.Section<ServerSettings>("ownServer");
        file.Section<Dictionary<AppConfig.APP_MODE, ServerAccess>>("server");
        Assert.Contains($"{path} cannot be read at line 3: \"{section}.", Assert.Single(refusals));
    }
}
