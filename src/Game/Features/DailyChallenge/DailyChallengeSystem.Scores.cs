using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Sending scores. The best one of a day waits in the save until the server has taken one at least as high.</remarks>
public sealed partial class DailyChallengeSystem
{
    /// <param name="successCallback">Gets the player's new rank.</param>
    public async Task<bool> SetScoreServer(ScoreEntry entry, Action? timeoutCallback, Action<int>? successCallback)
    {
        if (await ChallengeRequests.Push(entry) is not { code: MirthNetHelper.Success, result: { } taken })
        {
            Log.i($"The score {entry.score} of {entry.date} has to wait.");
            timeoutCallback?.Invoke();
            return false;
        }
        Record.RemoveFailCommitSocre(entry.date, entry.score);
        Record.SetCompleteMap(entry.date);
        successCallback?.Invoke(taken.ranking);
        return true;
    }

    /// <summary>The same while the player waits.</summary>
    public void TrySetScore(ScoreEntry entry, Action<int>? successCallBack, Action? timeoutCallback)
    {
        Record.AddFailCommitSocre(entry.date, entry.score);
        LoadingPanel.Open(LoadingPanel.CommitScore);
        SetScoreServer(entry, CloseLoading + timeoutCallback, rank =>
        {
            CloseLoading();
            successCallBack?.Invoke(rank);
        }).Forget();
    }

    /// <summary>Once today's is through, those of earlier days are given up.</summary>
    private void RetryScore(string today)
    {
        if (!Record.failCommitSocre.TryGetValue(today, out var score)) return;
        SetScoreServer(ScoreEntry.Own(today, score), timeoutCallback: null, _ =>
        {
            if (!Record.failCommitSocre.ContainsKey(today)) Record.RemoveFailCommitSocre();
        }).Forget();
    }
}
