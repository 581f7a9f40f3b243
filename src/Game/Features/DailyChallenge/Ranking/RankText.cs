using ZendaFramework;

namespace MainGame;

/// <summary>How a rank is written. High ones are numbers; the others, which have a share, say among how many of a hundred players one is.</summary>
public static class RankText
{
    public const string None = "-";

    public static string Plain(int rank, float share) => Write(rank, share, "", "");

    public static string OnBar(int rank, float share) => Write(rank, share, "", "TOP\n");

    /// <summary>For the card and for what is shared of it.</summary>
    public static string OnCard(int rank, float share) => Write(rank, share, "#", "Top ");

    /// <summary>For the record, which is read again and in any language.</summary>
    public static string ToKeep(int rank, float share) => rank > 0 && share == 0 ? $"{rank}" : Plain(rank, share);

    private static string Write(int rank, float share, string beforeNumber, string beforeShare) =>
        rank < 1 ? None : share == 0 ? beforeNumber + Figures.Write(rank) : FormattableString.Invariant($"{beforeShare}{share * 100:0.##}%");
}
