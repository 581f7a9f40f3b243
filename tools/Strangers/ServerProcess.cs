using System.Diagnostics;

namespace Cardwise.Strangers;

/// <summary>The server's program in a process of its own. Disposing kills it.</summary>
/// <param name="limits">Whether it counts what one sender asks for.</param>
public sealed class ServerProcess(string program, string folder, string address = "http://127.0.0.1:0", bool limits = false) : IDisposable
{
    public Process Process { get; } = Process.Start(
        new ProcessStartInfo("dotnet", [program, "--address", address, "--data", folder, .. limits ? (string[])[] : ["--limits", "off"]])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;

    /// <summary>Waits until it listens.</summary>
    public string Address => field ??= Process.StandardOutput.ReadLine()?.Split(' ')[2] ?? throw new IOException(Process.StandardError.ReadToEnd());

    public void Dispose()
    {
        Process.Kill();
        Process.WaitForExit();
        Process.Dispose();
    }
}
