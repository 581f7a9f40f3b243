namespace MainGame;

/// <summary>The rules of the book shelf.</summary>
public sealed class BookShelfSystem : ISystem;
