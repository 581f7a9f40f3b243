using System.Runtime.InteropServices;

namespace Cardwise.Host;

/// <summary>What a window needs of the system on X11. A bare one may have a display all the same: one in memory, or another machine's.</summary>
internal static class X11Libraries
{
    public static bool AreMissing =>
        OperatingSystem.IsLinux() && !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))
        && !(NativeLibrary.TryLoad("libX11.so.6", out _) && NativeLibrary.TryLoad("libXext.so.6", out _));
}
