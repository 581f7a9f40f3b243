using System.Net;
using System.Net.Http.Headers;

namespace ZendaFramework;

/// <summary>Fetches what lies at a web address. Nothing here throws for trouble on the way: it is told as a text.</summary>
public static class WebFile
{
    /// <summary>Seconds without a single byte after which a download has failed.</summary>
    public const int TIME_OUT = 10;

    /// <summary>Pictures and texts are small; what is larger is refused.</summary>
    private const int MostBytes = 8 * 1024 * 1024;

    /// <summary>The whole time that a picture or a text may take.</summary>
    private const int MostSeconds = 30;

    public static bool IsAddress(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    /// <summary>A small file in memory, or the reason why there is none.</summary>
    public static async Task<(byte[]? Bytes, string Error)> Read(string url)
    {
        if (!IsAddress(url)) return (null, "no web address");
        using var time = new CancellationTokenSource(TimeSpan.FromSeconds(MostSeconds));
        try
        {
            using var response = await NetHelper.Client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, time.Token);
            if (!response.IsSuccessStatusCode) return (null, $"status {(int)response.StatusCode}");
            await response.Content.LoadIntoBufferAsync(MostBytes, time.Token);
            return (await response.Content.ReadAsByteArrayAsync(time.Token), "");
        }
        catch (Exception exception) when (IsTrouble(exception))
        {
            return (null, exception.Message);
        }
    }

    /// <summary>
    /// Writes a file of any size to <paramref name="path"/>, on another thread. With <paramref name="resumes"/> an earlier
    /// attempt's file goes on where it ended. The result is null when all has arrived, else what went wrong.
    /// </summary>
    public static Task<string?> Save(string url, string path, bool resumes, IProgress<DownloadProgress> progress) => Task.Run(async () =>
    {
        if (!IsAddress(url)) return "no web address";
        try
        {
            await Write(url, path, resumes, progress);
            return null;
        }
        catch (OperationCanceledException)
        {
            return "TimeOut";
        }
        catch (Exception exception) when (IsTrouble(exception))
        {
            return exception.Message;
        }
    });

    private static async Task Write(string url, string path, bool resumes, IProgress<DownloadProgress> progress)
    {
        using var stall = new CancellationTokenSource();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        await using var file = new FileStream(path, resumes ? FileMode.OpenOrCreate : FileMode.Create);
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        // The last byte is asked for again, so that a file that is whole already gets an answer too.
        var start = Math.Max(0, file.Length - 1);
        if (start > 0) request.Headers.Range = new RangeHeaderValue(start, null);

        Restart(stall);
        using var response = await NetHelper.Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stall.Token);
        // What is left of another version of the file cannot be completed.
        if (response.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable) file.SetLength(0);
        response.EnsureSuccessStatusCode();
        // Any other answer than "partial content" is the file from its beginning.
        if (response.StatusCode != HttpStatusCode.PartialContent) start = 0;
        file.SetLength(start);
        file.Position = start;
        var expected = start + (response.Content.Headers.ContentLength ?? -start);

        await using var body = await response.Content.ReadAsStreamAsync(stall.Token);
        var part = new byte[200 * 1024];
        while (true)
        {
            Restart(stall);
            var count = await body.ReadAsync(part, stall.Token);
            if (count == 0) break;
            await file.WriteAsync(part.AsMemory(0, count), stall.Token);
            progress.Report(new(file.Position, expected));
        }
        if (expected > 0 && file.Position != expected) throw new IOException($"{file.Position} of {expected} bytes arrived");
    }

    private static void Restart(CancellationTokenSource stall) => stall.CancelAfter(TimeSpan.FromSeconds(TIME_OUT));

    private static bool IsTrouble(Exception exception) =>
        exception is HttpRequestException or OperationCanceledException or IOException or UnauthorizedAccessException or InvalidOperationException;
}
