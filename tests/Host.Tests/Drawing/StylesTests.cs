/*
 * Asks Styles for each shape and text named in styles.json and collects what HostLog reports
 * meanwhile; a readable style causes no report. Shapes that contain a $ or build on another with
 * "like" are asked for together with a colour.
 */
using System.Text.Json;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class StylesTests
{
    [Fact]
    public void All_styles_that_ship_can_be_read()
    {
        var problems = new List<string>();
        void Listen(HostLogLevel level, string text) => problems.Add(text);
        HostLog.Written += Listen;
        try
        {
            var path = PackageFolder.Combine("styles.json");
            using var file = JsonDocument.Parse(File.ReadAllText(path), new() { CommentHandling = JsonCommentHandling.Skip });
            foreach (var shape in file.RootElement.GetProperty("shapes").EnumerateObject())
                Styles.Shape(shape.Value.GetRawText().Contains('$') || shape.Value.TryGetProperty("like", out _) ? $"{shape.Name} blue" : shape.Name);
            foreach (var text in file.RootElement.GetProperty("texts").EnumerateObject()) Styles.Text($"{text.Name} blue");
            Assert.Empty(problems);

            Styles.Shape("no-such-shape");
            // Proves that problems do reach the listener; otherwise the empty list above would
            // mean nothing.
            Assert.Contains("no-such-shape", Assert.Single(problems));
        }
        finally
        {
            // The event is static, so a listener left behind would go on collecting from other
            // tests.
            HostLog.Written -= Listen;
        }
    }
}
