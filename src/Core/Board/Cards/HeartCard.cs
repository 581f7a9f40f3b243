namespace MainGame;

/// <summary>Goes in pairs: a word holds none or two. The last one left becomes a plain card.</summary>
public sealed class HeartCard(CardData data, VantleGrid grid) : BaseCard(data, grid)
{
    public override int GetOrder() => 2;

    public override void OnRecycle()
    {
        if (grid.GetCurUnClearedHeartCard().Count == 1) grid.ChangeCardType(this, CardType.Normal, "");
    }
}
