using Cardwise.Host;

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

    public static void PlaySoundByName(string name)
    {
        if (Settings.Sound) Engine.Current.Sound.Play(name);
    }

    /// <summary>Starts the track that the player has chosen.</summary>
    public static void PlayBGM()
    {
        if (Settings.BGMIndex is > 0 and var track) Engine.Current.Sound.PlayMusic($"bgm_{track}");
    }

    public static void StopBGM() => Engine.Current.Sound.StopMusic();
}
