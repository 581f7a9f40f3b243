namespace MainGame;

/// <summary>A score on its way to the ranking, with how its player is to look there.</summary>
public sealed record ScoreEntry(
    string userID, string userName, int avatarId, string avatarUrl, int avatarBoard, int avatarBG,
    string language, int platform, int score, string date, int partition)
{
    /// <summary>A score of the player of this device.</summary>
    public static ScoreEntry Own(string date, int score)
    {
        var player = SaveDataMgr.S.GetGameData();
        return new(
            player.uid, player.userName ?? "", player.headId, player.fbheadUrl ?? "", player.headFrameId, avatarBG: 0,
            ChallengeRequests.Language, ChallengeRequests.Platform, score, date, ChallengeRequests.Partition);
    }
}
