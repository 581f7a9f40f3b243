namespace MainGame;

/// <summary>What the level flow remembers between screens.</summary>
public sealed class LevelModel : IModel;
