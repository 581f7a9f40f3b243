namespace MainGame.Tests;

/// <summary>The words that clear each board, as the tool that makes the boards wrote them down.</summary>
internal static class WrittenSolutions
{
    public static readonly Dictionary<string, string[]> ByLayout = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Boards"), "*solutions.tsv")
        .SelectMany(File.ReadLines).Select(line => line.Split('\t')).ToDictionary(line => line[0], line => line[1].Split(' '));
}
