using Cardwise.Host;

namespace MainGame;

/// <summary>A target for a test button of the notifications that leaves them as they are.</summary>
public sealed class NotiTest : Component
{
    public void TryResetNotiData()
    {
    }
}
