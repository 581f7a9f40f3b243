/*
 * Sets the request helpers against a real socket on the loopback address, which sends back the raw
 * bytes that a case names. The test starts a request, plays the server by hand on the same thread,
 * and then turns frames until the task ends, so that callbacks can reach the main thread. Note
 * records each outcome, and the list must end up with the expected one alone.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace ZendaFramework.Tests;

public sealed class CustomWebRequestTests : EngineTest
{
    private const string OnePixel = "GIF89a\u0001\0\u0001\0\u0080\0\0\0\0\0ÿÿÿ,\0\0\0\0\u0001\0\u0001\0\0\u0002\u0002D\u0001\0;";

    /// <summary>
    /// Port 0 lets the system pick a free port. LocalEndpoint names that port only once the
    /// listener has started.
    /// </summary>
    private readonly TcpListener server = new(IPAddress.Loopback, 0);

    public CustomWebRequestTests() => server.Start();

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    /// <summary>Whatever the server does, one callback comes, on the main thread, and no key from the query is logged.</summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi", "hi")]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 2\r\n\r\nno", "failed")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 20\r\n\r\ncut off", "failed")]
    [InlineData(null, "failed")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi", "failed", true)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n", "failed", true)]
    [InlineData("HTTP/1.1 200 OK\r\n\r\n" + OnePixel, "picture", true)]
    public async Task One_outcome(string? answer, string expected, bool wantsPicture = false)
    {
        Log.CurLogFlag = Log.LogFlag.ALL;
        var outcomes = new List<string>();
        var main = Environment.CurrentManagedThreadId;
        var url = $"http://{server.LocalEndpoint}/where?key=secret";

        var sent = wantsPicture
            ? new CustomWebRequestTexture(NetHelper.GetWebRequestTexture(url, 1), _ => Note("picture"), () => Note("failed")).SendWebRequest()
            : NetHelper.GetWebRequestStr(url, 1, Note, () => Note("failed")).SendWebRequest();
        using var connection = server.AcceptSocket();
        connection.Receive(new byte[4096]);
        // With null nothing is sent and the connection stays open, so the request has to give up
        // by itself.
        if (answer != null)
        {
            // Latin1 makes one byte of each character, so the picture arrives byte for byte; UTF-8
            // would turn ÿ into two.
            connection.Send(Encoding.Latin1.GetBytes(answer));
            // Ends the body: the answer without a length has no other end, and the one that
            // promises 20 bytes stops after 7.
            connection.Shutdown(SocketShutdown.Send);
        }
        while (!sent.IsCompleted)
        {
            Frames(1);
            Thread.Sleep(1);
        }
        await sent;

        Assert.Equal([expected], outcomes);
        Assert.DoesNotContain(Logged, line => line.Contains("secret"));

        void Note(string outcome)
        {
            Assert.Equal(main, Environment.CurrentManagedThreadId);
            outcomes.Add(outcome);
        }
    }
}
