/*
 * Translates SDL's key codes and modifier masks for the window's event handling, through one table
 * that is filled before its first use.
 */
using SDL;

namespace Cardwise.Host;

/// <summary>From the platform's keys to those of the game.</summary>
internal static class KeyNames
{
    private static readonly Dictionary<SDL_Keycode, Key> Keys = new()
    {
        [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
    };

    static KeyNames()
    {
        foreach (var key in Enum.GetValues<Key>())
        {
            // A key named Digit7 gives SDLK_7, one named Escape gives SDLK_ESCAPE.
            var name = key.ToString().Replace("Digit", "").ToUpperInvariant();
            // A key without a namesake in SDL is skipped, and is found only if the table above
            // lists it.
            if (Enum.TryParse<SDL_Keycode>($"SDLK_{name}", out var code)) Keys[code] = key;
        }
    }

    public static KeyModifiers Held(SDL_Keymod keys)
    {
        // SDL's masks join the left and right key, so one shared bit is enough.
        bool Holds(SDL_Keymod key) => (keys & key) != 0;
        var held = Holds(SDL_Keymod.SDL_KMOD_SHIFT) ? KeyModifiers.Shift : KeyModifiers.None;
        if (OperatingSystem.IsMacOS())
        {
            if (Holds(SDL_Keymod.SDL_KMOD_GUI)) held |= KeyModifiers.Command;
            if (Holds(SDL_Keymod.SDL_KMOD_ALT)) held |= KeyModifiers.Word;
        }
        // Windows reports AltGr as both, and with it letters are typed.
        else if (Holds(SDL_Keymod.SDL_KMOD_CTRL) && !Holds(SDL_Keymod.SDL_KMOD_ALT)) held |= KeyModifiers.Command | KeyModifiers.Word;
        return held;
    }

    /// <summary>
    /// Null for an unlisted code, which makes the window ignore that key.
    /// </summary>
    public static Key? Find(SDL_Keycode code) => Keys.TryGetValue(code, out var key) ? key : null;
}
