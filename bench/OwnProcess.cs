using System.Diagnostics;
using System.Globalization;

namespace Cardwise.Bench;

/// <summary>For what a program does only once, or is slowest at the first time: this program again, told to do just that.</summary>
public static class OwnProcess
{
    /// <summary>Its window is on the X display if there is one, and else on none.</summary>
    public static string VideoDriver => Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } ? "x11" : "offscreen";

    /// <summary>The numbers that it printed.</summary>
    public static double[] Run(string[] arguments, params (string Name, string Value)[] environment)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(OwnProcess).Assembly.Location, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        foreach (var (name, value) in environment) start.Environment[name] = value;
        using var running = Process.Start(start)!;
        running.ErrorDataReceived += static (_, _) => { };
        running.BeginErrorReadLine();
        return Array.ConvertAll(running.StandardOutput.ReadToEnd().Split(' '), text => double.Parse(text, CultureInfo.InvariantCulture));
    }

    /// <summary>What it prints is printed here. False when it has failed.</summary>
    public static bool Show(string argument)
    {
        using var running = Process.Start("dotnet", [typeof(OwnProcess).Assembly.Location, argument]);
        running.WaitForExit();
        return running.ExitCode == 0;
    }

    public static void Print(params double[] numbers) =>
        Console.WriteLine(string.Join(' ', numbers.Select(number => number.ToString(CultureInfo.InvariantCulture))));
}
