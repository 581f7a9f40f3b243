namespace Cardwise.Host;

/// <summary>Marks the place of something that could not be made, so that it is seen and the screen still opens.</summary>
public sealed class MissingPiece : Component;
