namespace Cardwise.Boards;

/// <summary>A layout that the level tables name: one figure, and a deal of its own for each level that comes back to it.</summary>
/// <param name="Whole">What all its levels together ask for, which decides over the figure.</param>
/// <param name="Deals">The first one also serves all levels that have none of their own.</param>
/// <param name="Levels">Where players meet it.</param>
internal sealed record Layout(Wish Whole, List<Wish> Deals, int[] Levels)
{
    public string Language => Whole.Language;
}
