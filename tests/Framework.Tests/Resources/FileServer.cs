/*
 * Answers HTTP requests from a table in memory, one after the other, on a local port. The
 * constructor starts the loop in Serve, which runs beside the test until Dispose closes the
 * listener. Tests change the table and the switches between requests and read the request list
 * afterwards.
 */
using System.Net;
using System.Net.Sockets;

namespace ZendaFramework.Tests.Resources;

/// <summary>Serves the files of a folder, and can be told to misbehave.</summary>
public sealed class FileServer : IDisposable
{
    private readonly HttpListener listener = new();

    public FileServer()
    {
        // Port 0 lets the system pick a free port. The probe must let go of it before the listener
        // can take it.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        Address = $"http://localhost:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        probe.Stop();
        listener.Prefixes.Add(Address);
        listener.Start();
        _ = Task.Run(Serve);
    }

    public string Address { get; }

    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>Closes the connection after half of what was to be sent.</summary>
    public bool CutsOff { get; set; }

    /// <summary>Sends the file from its beginning, whatever part is asked for.</summary>
    public bool IgnoresRanges { get; set; }

    public List<string> Requests { get; } = [];

    public void Dispose() => listener.Close();

    private async Task Serve()
    {
        while (listener.IsListening)
        {
            var context = await listener.GetContextAsync();
            var response = context.Response;
            var range = context.Request.Headers["Range"];
            // Noted before the lookup, so requests that end in 404 count too.
            Requests.Add($"{context.Request.Url!.AbsolutePath} {range}".Trim());
            if (!Files.TryGetValue(context.Request.Url.AbsolutePath[1..], out var content))
            {
                response.StatusCode = 404;
                response.Close();
                continue;
            }

            if (range != null && !IgnoresRanges)
            {
                response.StatusCode = 206;
                // Cuts the start out of the header: "bytes=500000-" gives 500000, and the content
                // goes on from there.
                content = content[int.Parse(range["bytes=".Length..^1])..];
            }
            // The full length is announced even if half is sent, so the client can tell that
            // something is missing.
            response.ContentLength64 = content.Length;
            await response.OutputStream.WriteAsync(content.AsMemory(0, CutsOff ? content.Length / 2 : content.Length));
            if (CutsOff) response.Abort();
            else response.Close();
        }
    }
}
