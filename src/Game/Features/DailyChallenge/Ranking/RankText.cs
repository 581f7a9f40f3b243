using System.Globalization;

namespace MainGame;

/// <summary>How a rank is written. High ones are numbers; the others, which have a share, say among how many of a hundred players one is.</summary>
public static class RankText
{
    public const string None = "-";

    public static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);

    public static string Plain(int rank, float share) => Write(rank, share, "", "");

    public static string OnBar(int rank, float share) => Write(rank, share, "", "TOP\n");

    public static string OnCard(int rank, float share) => Write(rank, share, "#", "Top");

    /// <summary>What the card shows, within a sentence.</summary>
    public static string ToShare(int rank, float share) => Write(rank, share, "#", "Top ");

    private static string Write(int rank, float share, string beforeNumber, string beforeShare) =>
        rank < 1 ? None : share == 0 ? beforeNumber + Number(rank) : FormattableString.Invariant($"{beforeShare}{share * 100:0.##}%");
}
