using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>The mix of letters that a board gets whose every letter is drawn when it is dealt.</summary>
internal static class DrawnLetters
{
    /// <summary>How many of a hundred cards each group of letters gets.</summary>
    private static readonly float[] GroupShares = [43, 20, 15, 10, 5, 4, 3];

    private static readonly List<(string Letter, double Share)> Shares =
        [.. new AutoCreateDataConfig().data.Values.Select(row => (row.letter, (double)row.probability * GroupShares[row.group - 1]))];

    public static string Next(Random random)
    {
        var left = random.NextDouble() * Shares.Sum(s => s.Share);
        return Shares.Find(s => (left -= s.Share) < 0).Letter ?? Shares[0].Letter;
    }
}
