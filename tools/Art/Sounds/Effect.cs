namespace Cardwise.Art;

/// <summary>A short sound of the game.</summary>
/// <param name="Name">The name the game plays it by.</param>
/// <param name="Meaning">When it is heard.</param>
/// <param name="Level">How loud it is beside the others, in decibels.</param>
/// <param name="Layers">What it is made of.</param>
public sealed record Effect(string Name, string Meaning, double Level, Layers Layers)
{
    /// <summary>How much of the room is heard. Small sounds are dry, so that they are over at once.</summary>
    public double Echo { get; init; } = .5;
}
