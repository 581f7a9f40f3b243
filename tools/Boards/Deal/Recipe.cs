namespace Cardwise.Boards;

/// <summary>Which special cards a board gets.</summary>
/// <param name="Stacks">Cards that give copies; they are planned before the words.</param>
/// <param name="Charms">How many cards lie free beside the figure for them.</param>
/// <param name="Decorations">Cards that take the place of plain ones.</param>
/// <param name="Gloves">A gloves card lies free beside the figure.</param>
/// <param name="Factor">The factor of multiplier cards that help to the score, 0 where they are not known yet.</param>
internal sealed record Recipe(List<IStack> Stacks, int Charms, List<IDecoration> Decorations, bool Gloves, int Factor)
{
    /// <summary>One free card may belong to the last word.</summary>
    public int Kept => Gloves || Decorations.OfType<SpareLock>().Any() ? 1 : 0;

    public int FreeCards => Charms + Kept;

    /// <summary>The same cards, but golden and silver ones give the solution only what a goal wants in one word.</summary>
    public Recipe WithIdleCards() => this with
    {
        Stacks = Stacks.ConvertAll(stack => stack is Precious precious ? precious with { Uses = precious.UsesInOneWord } : stack),
    };
}
