using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The podium, the list below it and the player's own rank.</remarks>
public sealed partial class DailyChallengePanel
{
    private const int FirstListed = PodiumPlace.Count + 1;
    private const int LastListed = 50;

    [Bound] private readonly Node body = null!;
    [Bound] private readonly PodiumPlace rank1 = null!, rank2 = null!, rank3 = null!;
    [Bound] private readonly USimpleListView listView = null!;
    [Bound] private readonly OwnRankBar curRank = null!;

    private DailyChallengeServerConfig shownDay = new();

    /// <summary>Null until something is drawn.</summary>
    private DailyChallengeRankServerData? showRankingData;

    private void RefreshRanks(DailyChallengeServerConfig day, DailyChallengeRankServerData ranking)
    {
        (shownDay, showRankingData) = (day, ranking);
        body.Active = curRank.Node.Active = true;
        foreach (var (index, place) in new[] { rank1, rank2, rank3 }.Index())
            place.Show(index + 1, ranking.GetRankingItem(index), day.GetReward(index + 1, m_IsDeepDive));
        curRank.Show(day, ranking, m_IsDeepDive);
        listView.SetCellRenderAction(OnRender);
        // For a player who is not listed, an empty row lets the last one come out from under his bar.
        listView.SetDataCount(LastListed - PodiumPlace.Count + (ranking.OwnRank <= LastListed ? 0 : 1));
        listView.MoveByIndex(1);
    }

    private void TryRefreshCurRank()
    {
        var drawn = listView.GetRenderedIndicesHash(FirstListed);
        // The lowest row is drawn before it comes into sight.
        if (drawn.Max() != LastListed) drawn.Remove(drawn.Max());
        curRank.Node.Active = OwnRankBar.CanShowCurRank(showRankingData!.OwnRank, drawn);
    }

    private void OnRender(Node cell, int index)
    {
        var (row, rank) = (cell.Get<DailyChallengeRank>()!, index + FirstListed);
        TryRefreshCurRank();
        if (rank > LastListed)
        {
            row.Hide();
            return;
        }
        row.Show();
        row.SetPlayer(showRankingData!.GetRankingItem(rank - 1));
        row.SetRank(rank);
        row.SetItem(shownDay.GetReward(rank, m_IsDeepDive));
    }
}
