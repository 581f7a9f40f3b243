using System.Diagnostics;

namespace Cardwise.Server.Tests;

/// <summary>The server's program in a process of its own, without limits for one sender. Disposing kills it.</summary>
public sealed class ServerProcess(string program, string folder, string address = "http://127.0.0.1:0") : IDisposable
{
    public Process Process { get; } = Process.Start(
        new ProcessStartInfo("dotnet", [program, "--address", address, "--data", folder, "--limits", "off"])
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
