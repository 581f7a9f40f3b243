using ZendaFramework;

namespace MainGame;

/// <summary>Plays the game's sounds as far as the player's settings allow. Effects go by number or by name.</summary>
public static class AudioHelper
{
    private const int LastButtonSound = 2;

    private static SettingData Settings => SaveDataMgr.S.GetData<SettingData>();

    public static void PlaySound(int id)
    {
        if (id <= LastButtonSound) VibrateHelper.VibrateTest(1);
        PlaySoundByName($"sound_{id}");
    }

    public static void PlaySound(string id) => PlaySoundByName($"sound_{id}");

    /// <param name="callBack">Hears the sound's id when it is over, unless sounds are switched off.</param>
    public static void PlaySoundByName(string name, bool loop = false, Action<int>? callBack = null, int customEventID = -1)
    {
        if (Settings.Sound) AudioMgr.S.PlaySound(name, loop, callBack, customEventID);
    }

    /// <summary>Starts the track that the player has chosen.</summary>
    public static void PlayBGM()
    {
        if (Settings.BGMIndex is > 0 and var track) AudioMgr.S.PlayBg($"bgm_{track}");
    }

    public static void StopBGM() => AudioMgr.S.StopBg();
}
