namespace MainGame;

/// <summary>What follows from a login.</summary>
public sealed class FaceBookSystem : ISystem;
