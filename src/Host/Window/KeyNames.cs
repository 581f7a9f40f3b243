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
            var name = key.ToString().Replace("Digit", "").ToUpperInvariant();
            if (Enum.TryParse<SDL_Keycode>($"SDLK_{name}", out var code)) Keys[code] = key;
        }
    }

    public static Key? Find(SDL_Keycode code) => Keys.TryGetValue(code, out var key) ? key : null;
}
