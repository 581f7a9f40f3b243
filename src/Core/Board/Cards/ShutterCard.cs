namespace MainGame;

/// <summary>Opens and shuts by turns, once for every word accepted while nothing covers it.</summary>
public class ShutterCard : BaseCard
{
    private const string DealtOpen = "1";

    public ShutterCard(CardData data, VantleGrid grid) : base(data, grid) => Begin(open: data.typeExtra == DealtOpen);

    public override int GetOrder() => 12;

    public override CardRefusal GetRefusal() => unlock ? base.GetRefusal() : CardRefusal.Shut;

    public override void OnWordSubmitSuccess(SelectWordData word) => SetUnlock(!unlock);
}
