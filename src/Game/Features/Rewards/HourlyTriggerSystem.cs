namespace MainGame;

/// <summary>Tells the game when an hour or a day begins.</summary>
public sealed class HourlyTriggerSystem : ISystem;
