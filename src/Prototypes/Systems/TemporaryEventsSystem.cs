namespace MainGame;

/// <summary>Has the five packs of the autumn holiday chosen as soon as it is asked for, instead of at their first showing.</summary>
public sealed class TemporaryEventsSystem : ISystem
{
    public void OnInit() => this.GetModel<TemporaryEventsModel>().IsCanShowStPatricksDayBudle();

    public List<(int Item, int Count)> GetStPatricksDayRewards() => [(1, 1500), (2001, 9), (2002, 9), (2003, 9)];
}
