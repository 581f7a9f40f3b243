using ZendaFramework;

namespace MainGame;

/// <summary>A bundle that is offered for a time. When that runs out under the player's eyes, it stays until the column changes.</summary>
public abstract class TimedShopItem : LongShopItem
{
    [Bound("Time/Label")] private readonly MyText timeTxt = null!;

    protected virtual string Format(int secondsLeft) => DateHelper.FormatLeftTimeTwo(secondsLeft);

    protected override void OnBaseAwake(ShopItemInfo info)
    {
        base.OnBaseAwake(info);
        TweenHelper.AddTimer(-1, 1, RefreshTime, Node);
    }

    private void RefreshTime() => timeTxt.Value = Format(SaveDataMgr.S.GetData<ShopData>().GetSecondsLeft(id));
}
