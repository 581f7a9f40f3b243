/*
 * Checks how a settings file is read on top of the shipped one. Open writes the given text, or
 * removes the file for null, and builds a SettingsFile whose complaints land in refusals; the
 * tests then ask for sections and look at both. Keys that are absent or null take the shipped
 * values, while unreadable content gives one message.
 */
using Cardwise.Host;
using Newtonsoft.Json.Linq;
using Xunit;

namespace ZendaFramework.Tests;

public sealed class SettingsFileTests : IDisposable
{
    private readonly string path = Path.GetTempFileName();
    private readonly List<string> refusals = [];

    /// <summary>
    /// An unknown key, a trailing comma and a closing comment are accepted without a refusal.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("{}")]
    [InlineData("""{"saveFiles":null,"server":{"ReleaseMode":{"address":""}},}""")]
    [InlineData("""{"saveFiles":{"keyText":null,"unknown":1}} // the end""")]
    public void Absent_keys_are_those_of_the_shipped_file(string? text)
    {
        var shipped = JObject.Parse(File.ReadAllText(PackageFolder.Combine(Settings.FileName)));
        var file = Open(text);
        Assert.Equal((string?)shipped["saveFiles"]!["keyText"], file.Section<SaveFileSettings>("saveFiles").keyText);
        Assert.True(JToken.DeepEquals(shipped["server"], file.Section<JObject>("server")));
        Assert.Empty(refusals);
    }

    [Fact]
    public void A_given_key_holds_however_its_name_is_capitalised() =>
        Assert.Equal("anotherkeytext", Open("""{"saveFiles":{"KeyText":"anotherkeytext"}}""").Section<SaveFileSettings>("saveFiles").keyText);

    [Theory]
    [InlineData("", 1)]
    [InlineData("[]", 1)]
    [InlineData("{}\n}", 2)]
    [InlineData("{\n\"app\": {\n\"appMo", 3)]
    [InlineData("{\n\"app\": {}", 2)]
    [InlineData("{\n\"app\": 5\n}", 2)]
    [InlineData("{\n\"app\": {\n\"appMode\": \"Banana\"\n}}", 3)]
    [InlineData("{\n\n\n\"saveFiles\": {\"keyText\": \"Banana\"\n}}", 4)]
    public void What_cannot_be_read_is_refused_by_file_and_line(string text, int line)
    {
        var file = Open(text);
        file.Section<AppConfig>("app");
        file.Section<SaveFileSettings>("saveFiles");

        Assert.Contains($"{path} cannot be read at line {line}:", Assert.Single(refusals));
        Assert.DoesNotContain("Banana", refusals[0]);
    }

    /// <summary>
    /// File.Delete does nothing if the file is already gone, as in the null case.
    /// </summary>
    public void Dispose() => File.Delete(path);

    private SettingsFile Open(string? text)
    {
        if (text == null) File.Delete(path);
        else File.WriteAllText(path, text);
        return new(path, refusals.Add);
    }
}
