using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>Where a level's cards are shown.</summary>
/// <param name="Grid">The middle of the board, in board units.</param>
/// <param name="Counter">Where cards fly that have left the game.</param>
/// <param name="WildButton">Where booster cards come from and go back to.</param>
public sealed record BoardStage(Node Grid, TrayView Tray, PileView Pile, Func<Vector2> Counter, Func<Vector2> WildButton);
