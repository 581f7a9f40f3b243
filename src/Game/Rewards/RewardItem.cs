using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One of the things that the player was given, with how many.</summary>
public sealed class RewardItem : MyBehaviour
{
    [Bound] private readonly Image icon = null!;
    [Bound("Item/Count/Label")] private readonly MyText cardNum = null!;

    public void Init(int propId, int num)
    {
        icon.SpriteName = this.GetModel<ItemModel>().GetItemIconStr(propId);
        cardNum.Value = Describe(propId, num);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private static string Describe(int propId, int num) => (propId, num) switch
    {
        (ItemId.DoubleReward, _) => $"{num} mins",
        (ItemId.NoAds, 1) => "3 days",
        (ItemId.NoAds, 2) => "7 days",
        (ItemId.NoAds, 3) => "14 days",
        (ItemId.NoAds, 4) => "Forever",
        _ => num.ToString(CultureInfo.InvariantCulture),
    };
}
