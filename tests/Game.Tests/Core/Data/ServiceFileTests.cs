/*
 * Gives ServiceFile.Read a missing, an empty and two malformed JSON files and checks that it
 * returns null and tells exactly one line, which begins with the file's name, holds the reason and
 * repeats nothing of the key.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class ServiceFileTests
{
    [Theory]
    [InlineData(null, "does not open")]
    [InlineData("", "is empty")]
    [InlineData("[\n{ \"enable\": true, \"appId\": secret-1234", "at line 2")]
    [InlineData("[\n\n{ \"enable\": \"secret-1234\" }]", "at line 3")]
    public void A_file_that_cannot_be_read_is_named_with_the_reason_and_without_its_keys(string? text, string reason)
    {
        var name = Path.Combine(Path.GetTempPath(), $"services-{Guid.NewGuid()}");
        // For null no file is written, which makes the missing one.
        if (text != null) File.WriteAllText(name + ".json", text);
        var told = new List<string>();
        Assert.Null(ServiceFile.Read<List<EventReportConfig>>(name, told.Add));
        File.Delete(name + ".json");
        var line = Assert.Single(told);
        Assert.StartsWith(name + ".json", line);
        Assert.Contains(reason, line);
        Assert.DoesNotContain("secret", line);
    }
}
