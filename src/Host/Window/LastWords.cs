using System.Text.RegularExpressions;
using SDL;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>Why the program ends, for a player who has no console to read it in.</summary>
public static unsafe class LastWords
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <summary>Shows a box where there is a display. If nobody closes it, the program ends all the same.</summary>
    /// <returns>The program's exit code.</returns>
    public static int Show(string title, string sentence)
    {
        const int Failed = 1;
        using var end = new Timer(_ => Environment.Exit(Failed), null, Patience, Timeout.InfiniteTimeSpan);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, Wrap(sentence), null);
        return Failed;
    }

    /// <summary>Some desktops make the box as wide as its longest line, also beyond the screen.</summary>
    private static string Wrap(string sentence) => Regex.Replace(sentence, @"(.{60,}?) ", "$1\n");
}
