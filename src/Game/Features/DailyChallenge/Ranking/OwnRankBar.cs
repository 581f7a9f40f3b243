using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The player's own rank, pinned over the list's lower end while his row is further down.</summary>
public sealed class OwnRankBar : MyBehaviour
{
    /// <summary>A number with more digits would touch the picture.</summary>
    private const int HighestLarge = 999;

    [Bound] private readonly MyText rank = null!, userName = null!, score = null!;
    [Bound] private readonly DailyChallengeAvatar player = null!;
    [Bound] private readonly RankPrize prize = null!;

    /// <param name="onRenderRanks">The ranks whose rows the list has drawn.</param>
    public static bool CanShowCurRank(int? ownRank, HashSet<int> onRenderRanks) =>
        ownRank is not { } own || !PodiumPlace.Holds(own) && onRenderRanks.All(drawn => drawn < own);

    public void Show(DailyChallengeServerConfig day, DailyChallengeRankServerData ranking, bool isDeepDive)
    {
        player.SetOwn();
        userName.Value = SaveDataMgr.S.GetGameData().userName ?? "";
        prize.Node.Active = ranking.OwnRank != null;
        if (ranking.OwnRank is not { } own)
        {
            rank.Value = score.Value = RankText.None;
            return;
        }
        var share = day.GetRankShowType(own);
        rank.Value = RankText.OnBar(own, share);
        rank.FontSize = share == 0 && own <= HighestLarge ? 50 : 34;
        score.Value = Figures.Write(ranking.currentUser!.score);
        prize.Show(own, day.GetReward(own, isDeepDive));
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
