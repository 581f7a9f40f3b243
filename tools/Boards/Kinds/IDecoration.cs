namespace Cardwise.Boards;

/// <summary>Turns plain cards of a solved board into special ones without breaking its solution.</summary>
internal interface IDecoration
{
    /// <returns>False when the board has no place for it.</returns>
    bool Place(Board board, Random random);
}
