using System.Numerics;
using System.Runtime.InteropServices;

namespace Cardwise.Host;

/// <summary>
/// What becomes of the memory of pictures that are gone. The usual C library of Linux learns to keep ever larger blocks of it, and after
/// an evening the program would hold several times what it needs. Other systems and libraries do not, and have no such setting.
/// </summary>
internal static unsafe class FreedMemory
{
    private const int LargestKept = -3;
    private const int LeastBytes = 128 << 10, MostBytes = 2 << 20;

    private static readonly delegate* unmanaged<int, int, int> Set = FindSetting();

    /// <summary>
    /// Keeps only blocks of up to an eighth of the window. What many frames draw in passing, each processor in its strip, is no larger,
    /// and to get it anew each time would cost milliseconds.
    /// </summary>
    public static void Suit(Vector2 window)
    {
        if (Set != null) _ = Set(LargestKept, Math.Clamp((int)(window.X * window.Y * 4 / 8), LeastBytes, MostBytes));
    }

    private static delegate* unmanaged<int, int, int> FindSetting() =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "mallopt", out var address)
            ? (delegate* unmanaged<int, int, int>)address
            : null;
}
