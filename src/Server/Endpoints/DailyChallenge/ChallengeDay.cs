using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>A row of <c>content/daily/days.tsv</c>, which the board designer writes. The days take the rows in turn.</summary>
/// <param name="WeakScore">The lowest score that a middling player won with, quests included.</param>
/// <param name="MiddlingScore">What that player usually earns.</param>
/// <param name="BestScore">The highest one that is known to be in reach.</param>
internal sealed record ChallengeDay(string Board, int[] SpecialCards, int[] Task, int[] TaskCycle, int WeakScore, int MiddlingScore, int BestScore)
{
    /// <summary>All cards in words of nine letters, each of them doubled and with a quest of its own, would bring 4.4 times the best score.</summary>
    private const int Margin = 5;

    private static readonly DateOnly First = new(2025, 1, 1);

    /// <summary>A list that could not be read is tried again.</summary>
    private static readonly Lazy<ChallengeDay[]> Rows = List("days.tsv", Read);

    private static readonly Lazy<int[][]> EarlierScores = List("earlier-scores.tsv", line => Array.ConvertAll(line.Split('\t'), ReadNumber));

    public static IReadOnlyList<ChallengeDay> All => Rows.Value;

    public static ChallengeDay On(DateOnly day) => Pick(All, day);

    /// <summary>With the scores of the last version that did not keep them with the ranking.</summary>
    public static ChallengeDay Before(DateOnly day) => On(day).With(Pick(EarlierScores.Value, day));

    /// <summary>The day that a request asks for; an empty date means today.</summary>
    public static DateOnly AskedFor(ServerRequest request) => request.Query.GetText("date") == "" ? request.Server.Today : request.Query.GetDay("date");

    public static string Write(DateOnly day) => day.ToString("yyyyMMdd", CultureInfo.InvariantCulture);

    /// <summary>More than the day's board can give.</summary>
    public int MostScore => Margin * BestScore;

    public ChallengeDay With(int[] scores) => this with { WeakScore = scores[0], MiddlingScore = scores[1], BestScore = scores[2] };

    /// <summary>As plain JSON.</summary>
    public string ReadBoard() => ZipHelper.DeZipStr(File.ReadAllText(PackageFolder.Combine($"daily/{Board}")));

    private static T Pick<T>(IReadOnlyList<T> rows, DateOnly day) => rows[((day.DayNumber - First.DayNumber) % rows.Count + rows.Count) % rows.Count];

    private static Lazy<T[]> List<T>(string file, Func<string, T> read) =>
        new(() => [.. File.ReadLines(PackageFolder.Combine($"daily/{file}")).Skip(1).Select(read)], LazyThreadSafetyMode.PublicationOnly);

    private static int ReadNumber(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static ChallengeDay Read(string line)
    {
        var cells = line.Split('\t');
        var numbers = cells.Skip(1).Select(cell => Array.ConvertAll(cell.Split(';'), ReadNumber)).ToList();
        return new(cells[0], numbers[0], numbers[1], numbers[2], numbers[3][0], numbers[4][0], numbers[5][0]);
    }
}
