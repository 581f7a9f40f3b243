namespace MainGame;

/// <summary>The top-task race.</summary>
public sealed class TopTaskModel : IModel;
