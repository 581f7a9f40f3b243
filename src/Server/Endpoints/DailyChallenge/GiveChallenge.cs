namespace Cardwise.Server;

/// <summary>Hands out the board, the quests and the rewards of a day. They are the same in every language and on every platform.</summary>
internal sealed class GiveChallenge() : Endpoint(HttpMethod.Get, "/api/game/daily_challenge/level/")
{
    public override object Answer(ServerRequest request)
    {
        request.Query.Require("language", "platform");
        var date = ChallengeDay.AskedFor(request);
        var day = ChallengeDay.On(date);
        if (date == request.Server.Today) new Ranking(request.Server, date).KeepField();
        return new
        {
            date = ChallengeDay.Write(date),
            gridDataJson = day.ReadBoard(),
            specialCards = day.SpecialCards,
            task = day.Task,
            taskCycle = day.TaskCycle,
            rewardRank = RewardTier.All.Select(tier => tier.LastRank),
            rankshowType = RewardTier.All.Select(tier => tier.ShownAs),
            rewardValue = RewardTier.All.Select(tier => tier.Items),
            pearlReward = RewardTier.All.Select(tier => new[] { RewardTier.Pearl, tier.Pearls }),
        };
    }
}
