using ZendaFramework;

namespace MainGame;

/// <summary>The deep-dive journey as it was when the last period ended.</summary>
public sealed class DeepDiveJourneyLastData : IDataClass
{
    public DeepDiveJourneyData? journeyData { get; set; }

    public void SetDeepDiveJourneyLastData(DeepDiveJourneyData journey) => journeyData = Changed(journey);

    public override void InitWithDefaultData() => journeyData = new DeepDiveJourneyData();
}
