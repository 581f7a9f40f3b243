namespace MainGame;

/// <summary>The lands and which of them the player has reached.</summary>
public sealed class LandModel : IModel;
