using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells when the game loses its way to the network or finds it again.</summary>
public sealed class InternetSystem : ISystem
{
    private const float Seconds = 5;

    private bool isConnected;
    private int timer;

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
