using ZendaFramework;

namespace MainGame;

/// <summary>The one stable name of this installation.</summary>
public static class NativeHelper
{
    public static string GetDeviceId() => MirthAndroidNativeHelper.S.GetDeviceId();
}
