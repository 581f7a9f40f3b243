namespace MainGame;

/// <summary>What a player writes.</summary>
/// <param name="EntryType">The screen that asked for it.</param>
/// <param name="Star">Stars of a rating; 0 without one.</param>
public sealed record FeedBack(int EntryType, int Level, string Content, string Email = "", int Star = 0);
