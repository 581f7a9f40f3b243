using System.Diagnostics;

namespace Cardwise.Strangers;

internal static class Program
{
    private static readonly string Usage = $"""
        Strangers [--program CardwiseServer.dll] [NAME]
        Plays people who mean the server no good, each against a server of his own on this machine, and ends with 1 if others suffer.
        Each figure stands before the most that it may be. Waits are longer on a busy machine, so measure on a calm one.
        NAME is one of these or a part of it: {string.Join(", ", Stranger.All.Select(stranger => stranger.Name))}.
        --program takes another build of the server.
        """;

    private static async Task<int> Main(string[] args)
    {
        var (terms, conditions) = (new Terms(), "");
        if (args is ["--program", var program, .. var rest])
            (terms, conditions, args) = (terms with { Program = Path.GetFullPath(program) }, $"--program {program} ", rest);
        var name = args.FirstOrDefault() ?? "";
        var strangers = Stranger.All.Where(stranger => stranger.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).ToList();
        if (args.Length > 1 || strangers.Count == 0 || !File.Exists(terms.Program))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        var (watch, harmful) = (Stopwatch.StartNew(), 0);
        foreach (var stranger in strangers)
        {
            Console.WriteLine($"{stranger.Name}, after {watch.Elapsed.TotalSeconds:0} s");
            if (await IsHarmless(stranger, terms)) continue;
            harmful++;
            Console.WriteLine($"FAILED\nAgain: Strangers {conditions}{stranger.Name}\n");
        }
        Console.WriteLine($"{harmful} of {strangers.Count} did harm, in {watch.Elapsed.TotalSeconds:0} s.");
        return harmful == 0 ? 0 : 1;
    }

    private static async Task<bool> IsHarmless(Stranger stranger, Terms terms)
    {
        try
        {
            var findings = await stranger.Play(terms);
            findings.ForEach(Console.WriteLine);
            return findings.TrueForAll(finding => finding.IsSound);
        }
        catch (Exception problem) when (problem is HttpRequestException or IOException)
        {
            // The server has ended, or refused what everybody may ask.
            Console.WriteLine(problem.Message);
            return false;
        }
    }
}
