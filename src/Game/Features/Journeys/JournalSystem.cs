namespace MainGame;

/// <summary>The rules of the travel journals.</summary>
public sealed class JournalSystem : ISystem;
