namespace Cardwise.Art;

/// <summary>A stretch of a song with players of its own.</summary>
/// <param name="Chords">One a bar.</param>
/// <param name="Parts">Who plays what.</param>
public sealed record Verse(string Chords, params Part[] Parts);
