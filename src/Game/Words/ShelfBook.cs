namespace MainGame;

/// <summary>How far the player is with a book of the shelf.</summary>
public sealed record ShelfBook(int Id, bool Unlocked, IReadOnlyCollection<string> FoundWords);
