/*
 * Keeps the treasure's tile on the home screen in step with the feature, its time left and its red
 * point. Events and a tick each second both lead to Refresh, which writes the countdown only while
 * the tile is shown.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The endless treasure, which comes back every week.</summary>
public sealed class HomePanel_EndlessBox : HomeEntry
{
    private ShopModel Shop => this.GetModel<ShopModel>();

    private FeatureNode? Feature => this.GetSystem<FeatureSystem>().GetFeature(nameof(FeatureDefine.EndlessTreasure));

    public override void Refresh()
    {
        if (RefreshShow()) ShowLabel(DateHelper.FormatLeftTimeTwo(Math.Max(0, (int)(Feature?.GetLeftSec ?? 0))));
    }

    /// <summary>Whether the tile is shown.</summary>
    public bool RefreshShow()
    {
        Show(this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.EndlessTreasure) && !Shop.NoAdsOffersComeFirst);
        ShowRedPoint(Shop.endlessBoxRedPoint);
        return IsShown;
    }

    protected override void Listen() => RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    protected override void OnSecond()
    {
        // IsEnabled can switch the feature off when its time is up, so the tile may vanish here
        // without any event.
        Refresh();
        if (!IsShown) Home.Arrange();
    }

    protected override void OnBtn()
    {
        EndlessBoxPanel.Open(1);
        AudioHelper.PlaySound(1);
        // Only the flag changes here; the dot follows at the next Refresh.
        Shop.endlessBoxRedPoint = false;
    }
}
