using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>
/// Gives the game's sounds something to come out of, and again when it was lost. Nobody tells of a sound server that starts after
/// the game, or starts anew: it has to be looked for.
/// </summary>
internal sealed class SpeakerSearch(SoundPlayer sound)
{
    /// <summary>Looking takes as long as a frame, so it grows rare on a machine that stays silent.</summary>
    private static readonly TimeSpan FirstWait = TimeSpan.FromSeconds(1), LongestWait = TimeSpan.FromSeconds(30);

    private readonly Stopwatch sinceLook = new();
    private Speaker? speaker;
    private TimeSpan wait = FirstWait;
    private string? driver;

    public void Begin()
    {
        Look();
        if (speaker == null) HostLog.Info("No audio device was found, so there is no sound until one comes.");
    }

    /// <summary>Headphones that are plugged in later. One device after another is the library's own affair.</summary>
    public void DeviceCame()
    {
        if (speaker == null) Look();
    }

    /// <summary>To be called at every frame.</summary>
    public void Update()
    {
        if (!sinceLook.IsRunning || sinceLook.Elapsed < wait) return;
        sinceLook.Restart();
        if (speaker?.IsAlive() == true) return;
        wait = speaker != null ? FirstWait : wait * 2 < LongestWait ? wait * 2 : LongestWait;
        Leave();
        Look();
    }

    public void End()
    {
        speaker?.FadeOut();
        sinceLook.Reset();
        Leave();
    }

    private void Look()
    {
        speaker = Speaker.Open(driver);
        sound.Connect(speaker);
        if (speaker != null) wait = FirstWait;
        sinceLook.Restart();
    }

    private void Leave()
    {
        sound.Connect(null);
        speaker?.Dispose();
        speaker = null;
        // The bare sound card is no choice while its server starts anew, which will want it.
        driver = SDL_GetCurrentAudioDriver() ?? driver;
        // A connection to a server that has gone never heals.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
