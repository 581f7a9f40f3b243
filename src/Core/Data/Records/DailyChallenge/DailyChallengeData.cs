using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>The daily challenges played. Every map has the board's day as its key, as in "20240105".</summary>
public sealed partial class DailyChallengeData : IDataClass
{
    /// <summary>The board finished last; empty once its ranking reward was taken.</summary>
    public string lastChallengeDate { get; set; } = "";

    public ChallengeSaveData? challengeSaveData { get; set; }

    /// <summary>The day's challenge as it was first handed out. An update may bring other boards and quests, but not in the middle of a day.</summary>
    public DailyChallengeServerConfig? day { get; set; }

    /// <summary>All final scores of a board, in the order played.</summary>
    public Dictionary<string, List<int>> challengeScoreMap { get; set; } = [];

    public int historyMaxScore { get; set; }

    /// <summary>How often a board was finished.</summary>
    public Dictionary<string, int> challengeCountMap { get; set; } = [];

    public Dictionary<string, int> dateMaxScore { get; set; } = [];

    /// <summary>The best score of a board that could not be sent and waits.</summary>
    public Dictionary<string, int> failCommitSocre { get; set; } = [];

    /// <summary>How often a score of the board reached the ranking.</summary>
    public Dictionary<string, int> completeMap { get; set; } = [];

    public bool recover_completeMap { get; set; }

    public void SetLastChallengeDate(string day) => lastChallengeDate = Changed(day);

    public void ClearLastChallengeDate() => lastChallengeDate = Changed("");

    public void SetDay(DailyChallengeServerConfig challenge) => day = Changed(challenge);

    public void SetChallengeData(ChallengeSaveData game) => challengeSaveData = Changed(game);

    public void ClearChallengeData() => challengeSaveData = Changed<ChallengeSaveData?>(null);

    public void AddChallengeCount(string day) => CountUp(challengeCountMap, day);

    /// <summary>How many other boards were ever finished.</summary>
    public int GetChallengeCount(string day) => challengeCountMap.Count - (challengeCountMap.ContainsKey(day) ? 1 : 0);

    public void SetScore(string day, int score)
    {
        if (!challengeScoreMap.TryGetValue(day, out var scores)) challengeScoreMap[day] = scores = [];
        scores.Add(Changed(score));
        historyMaxScore = Math.Max(historyMaxScore, score);
        KeepLarger(dateMaxScore, day, score);
    }

    public int TryGetDateMaxScore(string day) => dateMaxScore.GetValueOrDefault(day);

    public void AddFailCommitSocre(string day, int score) => KeepLarger(failCommitSocre, day, score);

    public void RemoveFailCommitSocre()
    {
        failCommitSocre.Clear();
        SetDataDirty();
    }

    /// <summary>The server has taken a score of the day: one that waits and is no higher need not be sent.</summary>
    public void RemoveFailCommitSocre(string day, int taken)
    {
        if (failCommitSocre.GetValueOrDefault(day) <= taken && failCommitSocre.Remove(day)) SetDataDirty();
    }

    public void SetCompleteMap(string day) => CountUp(completeMap, day);

    /// <summary>Forgets the boards before a date.</summary>
    public void ClearCompleteMapBefore(DateTime date)
    {
        foreach (var day in completeMap.Keys)
            if (TryGetDate(day, out var played) && played < date) completeMap.Remove(day);
        SetDataDirty();
    }

    public void SetRecoverCompleteMap() => recover_completeMap = Changed(true);

    private void CountUp(Dictionary<string, int> counts, string day) =>
        counts[day] = Changed(Counts.Add(counts.GetValueOrDefault(day), 1));

    private void KeepLarger(Dictionary<string, int> scores, string day, int score) =>
        scores[day] = Changed(Math.Max(scores.GetValueOrDefault(day, score), score));

    private static bool TryGetDate(string day, out DateTime date) =>
        DateTime.TryParseExact(day, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out date);
}
