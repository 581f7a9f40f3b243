namespace MainGame;

/// <summary>Turns the lucky wheel.</summary>
public sealed class SpinSystem : ISystem;
