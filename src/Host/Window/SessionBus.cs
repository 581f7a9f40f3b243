using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>The message bus of a Linux desktop, which the window library connects to when it starts.</summary>
internal static class SessionBus
{
    private const string Address = "DBUS_SESSION_BUS_ADDRESS";

    /// <summary>
    /// Where there is none, the library would fork the program to launch one, and the start would wait for that. To be called
    /// before other threads run, as they may read the environment.
    /// </summary>
    public static void DoWithoutIfMissing()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable(Address) != null) return;
        if (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } folder && File.Exists(Path.Combine(folder, "bus"))) return;
        SDL_setenv_unsafe(Address, "disabled:", 0);
    }
}
