using System.Diagnostics;

namespace Cardwise.Art;

/// <summary>Runs one of the system's own programs and fails loudly when it does.</summary>
public static class Command
{
    /// <summary>Tells which Debian packages are missing, before a long build comes to miss them.</summary>
    public static void LookForAll(params (string File, string Package)[] needed)
    {
        var folders = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator);
        string[] missing = [.. needed.Where(each => !folders.Any(folder => File.Exists(Path.Combine(folder, each.File)))).Select(each => each.Package)];
        if (missing.Length > 0) throw new FileNotFoundException($"Install the Debian packages {string.Join(", ", missing)}.");
    }

    public static void Run(string program, string folder, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { WorkingDirectory = folder, RedirectStandardError = true, RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        var output = process.StandardOutput.ReadToEndAsync();
        var errors = process.StandardError.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"{program} {string.Join(' ', arguments)} ended with {process.ExitCode}:\n{output.Result}{errors}");
    }
}
