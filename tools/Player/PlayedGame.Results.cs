using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>Results without the games that would lead to them.</remarks>
public sealed partial class PlayedGame
{
    /// <param name="newRank">0 when the score did not reach the server.</param>
    public void ShowChallengeResult(int score, int oldRank, int newRank)
    {
        var challenge = new DailyChallenageSettleData("20250806") { score = score, newHistoryScore = score, oldRank = oldRank, newRank = newRank };
        SettlePanel.Open(new SettlePanelData(1, score, 0, 0, false, 0, 0, "", 0, false, false, [], [], challenge));
        WaitUntil("the result", () => CanTap<SettlePanel>("ContinueBtn"));
    }
}
