using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Plays the game's sounds as far as the player's settings allow. Effects go by number or by name.</summary>
public static class AudioHelper
{
    private const int LastButtonSound = 2;

    /// <summary>The frame in which a button was last heard.</summary>
    private static int buttonFrame;

    private static SettingData Settings => SaveDataMgr.S.GetData<SettingData>();

    /// <summary>The semitones through which a row of equal sounds climbs from the recorded one, of the scale that all effects keep to.</summary>
    private static readonly int[] Climb = [-7, -5, -3, 0, 2, 5, 7, 9, 12, 14, 17];

    public static bool GetSoundSetting() => Settings.Sound;

    /// <summary>The player's switch. What is heard when he turns it off falls silent, too.</summary>
    public static void SetSound(bool isOn)
    {
        Settings.SetSound(isOn);
        if (!isOn) AudioMgr.S.HushSounds();
    }

    public static bool GetBGMSetting() => Settings.BGMIndex != 0;

    public static void PlaySound(int id)
    {
        if (id <= LastButtonSound)
        {
            buttonFrame = Engine.Current.Clock.FrameCount;
            VibrateHelper.VibrateTest(1);
        }
        PlaySoundByName($"sound_{id}");
    }

    /// <summary>The sound of a button that was clicked, unless what it did has made one already: a tap is heard once.</summary>
    public static void PlayClick(int id)
    {
        if (buttonFrame != Engine.Current.Clock.FrameCount) PlaySound(id);
    }

    public static void PlaySound(int id, float volume, float pitch) => PlaySoundByName($"sound_{id}", volume, pitch);

    public static void PlaySound(string id) => PlaySoundByName($"sound_{id}");

    /// <param name="callBack">Hears the sound's id when it is over, unless sounds are switched off.</param>
    public static void PlaySoundByName(string name, bool loop = false, Action<int>? callBack = null, int customEventID = -1)
    {
        if (GetSoundSetting()) Playsound(name, loop, callBack, customEventID);
    }

    /// <param name="volume">1 is as recorded.</param>
    /// <param name="pitch">1 is as recorded; 2 is an octave higher.</param>
    public static void PlaySoundByName(string name, float volume, float pitch = 1)
    {
        if (!GetSoundSetting()) return;
        var sound = AudioMgr.S.PlaySound(name);
        AudioMgr.S.SetVolume(sound, volume);
        AudioMgr.S.SetPitch(sound, pitch);
    }

    /// <summary>One of a row of equal sounds, each higher than the last. A long row comes down again.</summary>
    /// <param name="place">In the row, from 0.</param>
    public static void PlayInRow(string name, int place)
    {
        var (top, step) = (Climb.Length - 1, place % (2 * Climb.Length - 2));
        PlaySoundByName(name, volume: 1, pitch: MathF.Pow(2, Climb[top - Math.Abs(top - step)] / 12f));
    }

    /// <summary>Whatever the player's settings say.</summary>
    public static void Playsound(string clipName, bool loop = false, Action<int>? callBack = null, int customEventID = -1) =>
        AudioMgr.S.PlaySound(clipName, loop, callBack, customEventID);

    /// <summary>Starts the track that the player has chosen.</summary>
    public static void PlayBGM()
    {
        if (Settings.BGMIndex is 1 or 2) PlayBGM($"bgm_{Settings.BGMIndex}");
    }

    public static void PlayBGM(string clipName, bool loop = true, Action<int>? callBack = null, int customEventID = -1)
    {
        if (GetBGMSetting()) AudioMgr.S.PlayBg(clipName, loop, callBack, customEventID);
    }

    public static void StopBGM() => AudioMgr.S.GetBGUnit().Stop();
}
