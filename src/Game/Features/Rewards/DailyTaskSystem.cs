namespace MainGame;

/// <summary>The rules of the word missions.</summary>
public sealed class DailyTaskSystem : ISystem;
