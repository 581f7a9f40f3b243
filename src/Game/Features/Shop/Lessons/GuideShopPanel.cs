using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A short hint that the coins at the top lead to the shop. It goes by itself.</summary>
[UIInfoConfig(nameof(GuideShopPanel))]
public sealed class GuideShopPanel : HomeGuide
{
    /// <summary>Until then a press does not close it.</summary>
    private const float ShowTime = 1;

    private const float TimeOut = 2.5f;
    private const float TipBelow = 300;

    [Bound] private readonly Node guide1Tip = null!;
    [Bound] private readonly MyButton shopBtn = null!;

    private float shownFor;

    protected override int maxGuide => 1;

    protected override string GuideName => "guide_Shop";

    protected override bool RestartsHomePopups => false;

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(shopBtn, OnShopBtn);
    }

    protected override void ShowGuide(int step)
    {
        var counter = Home.Top_Coin_Top_Coin.Node;
        Lift(counter);
        PointAt(counter);
    }

    protected override void OnFrame()
    {
        if (!hasOpen) return;
        // The counter may still be sliding in.
        shopBtn.Node.Position = Home.Top_Coin_Top_Coin.Node.Position;
        guide1Tip.Position = shopBtn.Node.Position with { Y = shopBtn.Node.Position.Y - TipBelow };
        shownFor += Engine.Current.Clock.DeltaTime;
        // That click leads to the shop.
        if (shopBtn.IsPressed) return;
        var isDismissed = shownFor >= ShowTime && GuidePress.IsNow;
        if (isDismissed || shownFor >= TimeOut) NextGuide();
    }

    private void OnShopBtn()
    {
        NextGuide();
        UIMgr.S.OpenPanel<ShopPanel>();
    }
}
