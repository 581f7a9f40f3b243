using Cardwise.Host;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells when the game loses its way to the network or finds it again.</summary>
public sealed class InternetSystem : ISystem
{
    private const float Seconds = 5;

    private bool isConnected;
    private int timer;

    /// <summary>Tells the device what being online means for this build.</summary>
    public static void ApplySettings()
    {
        Device.NeedsNetwork = Uri.TryCreate(ServerAccess.Current.Address, UriKind.Absolute, out var server) && !server.IsLoopback;
        if (AppConfig.S.reachability != Reachability.Auto) Device.Reachability = AppConfig.S.reachability;
    }

    public void OnInit()
    {
        isConnected = Device.IsOnline;
        timer = Timer.S.Post2Scale(_ => Check(), Seconds, -1);
    }

    public void OnDeinit() => Timer.S.Cancel(timer);

    private void Check()
    {
        if (Device.IsOnline == isConnected) return;
        isConnected = !isConnected;
        EnumEventSystem.S.Send(EventID.InternetConnectChange);
    }
}
