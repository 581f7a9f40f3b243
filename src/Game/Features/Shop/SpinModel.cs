namespace MainGame;

/// <summary>The prizes of the lucky wheel.</summary>
public sealed class SpinModel : IModel;
