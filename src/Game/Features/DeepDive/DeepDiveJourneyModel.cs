namespace MainGame;

/// <summary>The deep-dive journey, which does not run yet.</summary>
public sealed class DeepDiveJourneyModel : IModel
{
    public bool IsUnlocked() => false;

    public bool IsPeriodEnded() => true;

    /// <summary>The pearls that open the next stop; out of reach when there is none, or when it is bought.</summary>
    public int GetPearlsForNextNode() => int.MaxValue;
}
