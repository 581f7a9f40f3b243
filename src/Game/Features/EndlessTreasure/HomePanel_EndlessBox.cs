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
        Show(Feature is { IsEnabled: true } && !Shop.NoAdsOffersComeFirst);
        ShowRedPoint(Shop.endlessBoxRedPoint);
        return IsShown;
    }

    protected override void Listen() => RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    /// <summary>At the end of its time the feature goes off, and the tile with it.</summary>
    protected override void OnSecond()
    {
        if (Feature is { IsEnabled: true, GetLeftSec: < 1 }) this.GetSystem<FeatureSystem>().RefreshFeatureState();
        Refresh();
        if (!IsShown) Home.Arrange();
    }

    protected override void OnBtn()
    {
        EndlessBoxPanel.Open(1);
        AudioHelper.PlaySound(1);
        Shop.endlessBoxRedPoint = false;
    }
}
