using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>Sending scores. The best one of a day waits in the save until the server has taken one at least as high.</remarks>
public sealed partial class DailyChallengeSystem
{
    private bool isSending;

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

    /// <summary>
    /// Sends the scores that wait. The server takes those of today and of the day before; older ones are given up. One of the day
    /// before changes the rank that its reward is for, so that is fetched anew.
    /// </summary>
    public async Task SendWaitingScores()
    {
        if (isSending || todayChallengeConfig is not { } today) return;
        isSending = true;
        try
        {
            var isRewardChanged = false;
            foreach (var (day, score) in Record.failCommitSocre.ToArray())
            {
                if (DateOf(today.date) - DateOf(day) > TimeSpan.FromDays(1)) Record.RemoveFailCommitSocre(day, score);
                else isRewardChanged |= await SetScoreServer(ScoreEntry.Own(day, score), timeoutCallback: null, successCallback: null) && day != today.date;
            }
            if (isRewardChanged) BeginPull();
        }
        finally
        {
            isSending = false;
        }
    }
}
