using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Opens screens that need more than their name.</summary>
public static class GameUIHelper
{
    /// <summary>The one way to the play screen.</summary>
    /// <param name="gridData">A deal that was prepared; null to go on with the saved level or to deal it.</param>
    /// <param name="method">Where the player came from, for reports.</param>
    public static void OpenGamePanel(
        LevelConfig config, GridData? gridData = null, int method = 0, GamePlayType playType = GamePlayType.Normal, Action? callBack = null,
        RetryInfo retryInfo = default) =>
        UIMgr.S.OpenPanel<GamePanel>(_ => callBack?.Invoke(), config, gridData, method, playType, retryInfo);

    public static void OpenRewardPanel(List<(int Item, int Count)> rewards, Action? close, Action? open = null, string? title = null) =>
        RewardPanel.Open(rewards, close, open, title);

    /// <summary>Asks above everything and waits for the answer; no while another question is open, and when it is closed unanswered.</summary>
    public static Task<bool> ShowConfirm(string title, string message)
    {
        if (UIMgr.S.IsOpenOrLoading<PublicConfirmDialogPanel>()) return Task.FromResult(false);
        var answer = new TaskCompletionSource<bool>();
        PublicConfirmDialogPanel.Open(title, message, isYes => answer.TrySetResult(isYes), PanelType.Top);
        SayNoWhenGone().Forget();
        return answer.Task;

        async Task SayNoWhenGone()
        {
            await Wait.Until(() => answer.Task.IsCompleted || !UIMgr.S.IsOpenOrLoading<PublicConfirmDialogPanel>());
            answer.TrySetResult(false);
        }
    }
}
