namespace Cardwise.Host;

/// <summary>
/// A named animation as plain data: what changes on the nodes below the one that plays it, and which calls it makes on the way.
/// Screens describe their clips in their layout; <see cref="Animator"/>, <see cref="Timeline"/> and <see cref="Rig"/> play them.
/// </summary>
public sealed record Clip(string Name, float Length)
{
    /// <summary>Begins again at its end instead of staying there.</summary>
    public bool Loops { get; init; }

    public IReadOnlyList<ClipTrack> Tracks { get; init; } = [];

    public IReadOnlyList<ClipMark> Marks { get; init; } = [];
}
