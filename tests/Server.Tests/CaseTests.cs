/*
 * Runs the whole list of cases against the server in this process and again over a socket, and
 * compares the two lists of replies. Each run also checks every reply against its case and that no
 * endpoint was left out.
 */
using System.Text.RegularExpressions;
using MainGame.Tests;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed partial class CaseTests
{
    [Fact]
    public void Both_forms_give_the_same_right_replies()
    {
        var builtIn = AskAll(null);
        using var network = new LoopbackServer();
        Assert.Equal(builtIn, AskAll(network));
    }

    private static List<string> AskAll(LoopbackServer? network)
    {
        using var asker = new Asker(network);
        // Serves only to list the endpoints; the requests go through the asker.
        using var server = new GameServer(asker.Folder, new ServerSettings());
        var unasked = server.Endpoints.Select(endpoint => (endpoint.Method, endpoint.Path)).ToHashSet();
        var replies = new List<string>();
        foreach (var what in Cases.All)
        {
            var (method, address) = asker.Split(what);
            unasked.Remove((method.Method, new Uri(new Uri("http://localhost"), address).AbsolutePath));
            var (code, text) = asker.Ask(what);
            Assert.True(code == what.Code && text.Contains(asker.Fill(what.Holds)), $"{what.Request} gave {code} {text}");
            if (network != null) text = text.Replace(network.Address, "");
            // What differs by chance is evened out, or equal replies would not compare as equal.
            replies.Add(Chance().Replace(text.Replace(Asker.Player.uid, "me"), "?"));
        }
        Assert.Empty(unasked);
        return replies;
    }

    /// <summary>Tokens and tickets differ from server to server.</summary>
    [GeneratedRegex(@"[\w-]{32,}")]
    private static partial Regex Chance();
}
