namespace MainGame;

/// <summary>The rules of the deep-dive journey.</summary>
public sealed class DeepDiveJourneySystem : ISystem;
