namespace MainGame;

/// <summary>The April-fools packs.</summary>
public sealed class FoolDaySystem : ISystem;
