using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The best result in a daily challenge, as the profile shows it: a medal, a coloured place or a share of all players.</summary>
public readonly record struct BestRank(string Text, bool IsTopThree, Color Color)
{
    private static readonly Color High = Color.Parse("#FFAC4E")!.Value;
    private static readonly Color Middle = Color.Parse("#71D2FC")!.Value;
    private static readonly Color Low = Color.Parse("#70E766")!.Value;

    public static BestRank GetBestRank(string? rank)
    {
        if (string.IsNullOrEmpty(rank)) return new("-", false, Color.White);
        if (!int.TryParse(rank, NumberStyles.None, CultureInfo.InvariantCulture, out var place)) return new("Top\n" + rank, false, Color.White);
        return new(Figures.Write(place), place < 4, place switch { <= 10 => High, < 50 => Middle, _ => Low });
    }
}
