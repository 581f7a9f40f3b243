using Cardwise.Host;

namespace MainGame;

/// <summary>Turns the map from the race before a level into the race after it. The steps come at fixed times and wait for nothing.</summary>
internal sealed class RushSettlement(RushChart chart, RushBoard board, IslandRushSystem race, IslandRushStatusInfo before, IslandRushStatusInfo now)
{
    private int From => Math.Min(before.currentProgress, IslandRushStatusInfo.TreasureIsland);

    private int Next => Math.Min(From + 1, IslandRushStatusInfo.TreasureIsland);

    /// <summary>Killing the result drops the steps that are left.</summary>
    public Tween Play(SettlementType type, Action atEnd)
    {
        board.Show(before);
        chart.ShowBefore(From);
        var steps = new Sequence();
        if (type == SettlementType.Failed) Fall(steps, atEnd);
        else if (type == SettlementType.Success) Win(steps, atEnd);
        else Advance(steps, Next, at: 0).InsertCall(4.2f, atEnd);
        return steps.SetUnscaled();
    }

    /// <summary>The player leads, the field follows, the bars count, and whoever is left behind goes down with the island.</summary>
    private Sequence Advance(Sequence steps, int to, float at) => steps
        .InsertCall(at, () => chart.JumpPlayer(to))
        .InsertCall(at + 0.8f, () => chart.JumpField(to))
        .InsertCall(at + 1.6f, () => board.CountLevels(now))
        .InsertCall(at + 2.1f, () => board.CountPlayers(now))
        .InsertCall(at + 2.8f, () => chart.Abandon(From, withPlayer: false, sinkDelay: 0.3f))
        .InsertCall(at + 4.2f, Settle);

    private void Win(Sequence steps, Action atEnd)
    {
        board.ShowSuccess();
        Advance(steps, IslandRushStatusInfo.TreasureIsland, at: 0.8f).InsertCall(5.1f, atEnd);
    }

    private void Fall(Sequence steps, Action atEnd)
    {
        board.ShowFailure();
        steps.InsertCall(0.5f, () => chart.JumpField(Next))
            .InsertCall(2, () => chart.Abandon(From, withPlayer: true, sinkDelay: 0.5f))
            .InsertCall(3.4f, Settle)
            .InsertCall(3.5f, atEnd);
    }

    private void Settle()
    {
        race.CompleteEliminationAnimations();
        chart.ShowAfter(now);
    }
}
