namespace MainGame;

/// <summary>The rules of the top-task race.</summary>
public sealed class TopTaskSystem : ISystem;
