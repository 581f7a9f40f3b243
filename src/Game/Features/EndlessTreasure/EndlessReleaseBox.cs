using Cardwise.Host;

namespace MainGame;

/// <summary>A box that is sold by itself, once each time its screen opens.</summary>
public sealed class EndlessReleaseBox : TreasureCrate
{
    protected override void OnClickBtn()
    {
        if (IsTaken) return;
        this.GetSystem<EndlessTreasureSystem>().BuyAlone(config, isBought =>
        {
            if (isBought && Node.IsAlive) DoGotRewardAnim().Forget();
        });
    }

    private async Task DoGotRewardAnim()
    {
        await PopRewards();
        await DoFinishAnim();
    }
}
