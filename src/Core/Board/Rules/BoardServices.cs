namespace MainGame;

/// <summary>What the rules of a level need from around them.</summary>
/// <param name="NewUid">Gives an id that no card has had before.</param>
public sealed record BoardServices(IBoardWords Words, Func<long> NewUid, Random Random)
{
    public BoardTables Tables { get; init; } = BoardTables.S;

    /// <summary>Gives the player a wild booster back whose card left the tray unused.</summary>
    public Action RefundWild { get; init; } = () => { };

    /// <summary>A card of the extra pile has turned over without a tap.</summary>
    public Action PileTurned { get; init; } = () => { };
}
