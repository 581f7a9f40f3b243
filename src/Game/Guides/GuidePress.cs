using Cardwise.Host;

namespace MainGame;

internal static class GuidePress
{
    /// <summary>The player has pressed anywhere in this frame, and not to answer the offer of an update.</summary>
    public static bool IsNow => Engine.Current.Pointer.PressedThisFrame && !ApplicationMgr.S.isCheckAppUpdate;
}
