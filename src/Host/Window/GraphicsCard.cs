using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>
/// Whether this machine has one. A machine without offers OpenGL all the same and computes it on the processor, which is slower than
/// drawing in memory and takes half as much memory again.
/// </summary>
public static unsafe class GraphicsCard
{
    private const uint Renderer = 0x1F01;

    /// <summary>What drivers without a card call themselves.</summary>
    private static readonly string[] Simulations = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Basic Render", "GDI Generic"];

    /// <summary>Saves the time to ask OpenGL where there is surely none: Linux shows each card as a device.</summary>
    public static bool MayBeThere =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");

    /// <summary>Asks the driver of the current OpenGL context.</summary>
    public static bool IsSimulated()
    {
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString"u8);
        var name = getString == null ? null : Marshal.PtrToStringUTF8(getString(Renderer));
        return name != null && Simulations.Any(simulation => name.Contains(simulation, StringComparison.OrdinalIgnoreCase));
    }
}
