using System.Numerics;

namespace MainGame;

/// <summary>A place on the board that no card covers.</summary>
/// <param name="pos">Its centre in board units.</param>
/// <param name="direction">2 at the right or the top edge of the board, 1 at the left or the bottom one.</param>
public sealed record EmptyPosData(Vector2 pos, int direction);
