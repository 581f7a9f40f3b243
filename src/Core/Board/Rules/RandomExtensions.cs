/*
 * Draws one list element using the caller's random source.
 */
namespace MainGame;

public static class RandomExtensions
{
    /// <summary>
    /// The list must not be empty: Next(0) gives 0, and list[0] then throws.
    /// </summary>
    public static T Pick<T>(this Random random, IReadOnlyList<T> list) => list[random.Next(list.Count)];
}
