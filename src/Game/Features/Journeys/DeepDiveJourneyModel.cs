namespace MainGame;

/// <summary>The deep-dive journey.</summary>
public sealed class DeepDiveJourneyModel : IModel;
