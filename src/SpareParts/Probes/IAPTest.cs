using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Targets for a store's callbacks that only say that they were reached.</summary>
public sealed class IAPTest : Component
{
    public void FecthIAP() => Log.log(nameof(FecthIAP), LogColor.Magenta);

    public void BuyIAP() => Log.log(nameof(BuyIAP), LogColor.Magenta);

    public void FailIAP() => Log.log(nameof(FailIAP), LogColor.Magenta);
}
