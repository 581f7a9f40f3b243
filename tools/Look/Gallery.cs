/*
 * Lists the pictures to take, one for each pair of scene and state, and starts this same program
 * again for each, several at a time. A child's exit code decides whether its picture counts as
 * drawn, and its error stream becomes the message. The children share nothing but the folder,
 * where scene and state together name the file.
 */
using System.Diagnostics;

namespace Cardwise.Look;

/// <summary>Draws every scene in every state. Each gets a process of its own, as a process holds one engine at a time.</summary>
public static class Gallery
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    /// <summary>False when a picture failed or logged an error.</summary>
    public static bool Draw(string folder, LookOptions options)
    {
        Directory.CreateDirectory(folder);
        // A scene without samples still gets one picture, with an empty state. An unknown scene
        // name leaves the list empty, which makes the result false.
        var pictures = SceneList.All
            .Where(scene => options.Scene.Length == 0 || scene == SceneList.Find(options.Scene))
            .SelectMany(scene => scene.Samples.DefaultIfEmpty(""), (scene, state) => (scene.Name, State: state)).ToList();
        var failed = 0;
        Parallel.ForEach(pictures, new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, picture =>
        {
            var name = $"{picture.Name} {picture.State}".TrimEnd();
            var problem = Take([
                picture.Name, "--state", picture.State, "--out", Path.Combine(folder, name.Replace(' ', '.') + ".png"),
                "--size", $"{options.Size.Width}x{options.Size.Height}", "--language", options.Language.ToString(),
                .. options.ReadsTexts ? ["--texts"] : Array.Empty<string>(),
                .. options.Switches.SelectMany(setting => new[] { "--switch", setting }),
            ]);
            if (problem == null) return;
            // The loop's bodies run on several threads, so a plain increment could lose a failure.
            Interlocked.Increment(ref failed);
            Console.Error.WriteLine($"{name}: {problem}");
        });
        Console.WriteLine($"{pictures.Count - failed} of {pictures.Count} pictures were drawn without an error into {folder}");
        return failed == 0 && pictures.Count > 0;
    }

    /// <summary>
    /// Returns null on success, otherwise what went wrong.
    /// </summary>
    private static string? Take(string[] arguments)
    {
        using var look = Process.Start(new ProcessStartInfo("dotnet", [typeof(Gallery).Assembly.Location, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Both streams are drained while the child runs; a full pipe would block it until the time
        // is up.
        look.BeginOutputReadLine();
        var log = look.StandardError.ReadToEndAsync();
        if (look.WaitForExit(Patience)) return look.ExitCode == 0 ? null : log.Result;
        look.Kill();
        return "it did not end";
    }
}
