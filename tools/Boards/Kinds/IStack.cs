namespace Cardwise.Boards;

/// <summary>
/// A card that gives its letter more than once. It is planned before the words are chosen: each copy makes a word longer.
/// </summary>
internal interface IStack
{
    /// <returns>False when the course has no place for it.</returns>
    bool Plan(StackPlan plan, Random random);
}
