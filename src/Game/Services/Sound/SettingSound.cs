/*
 * Shows the stored settings on three toggles and then passes each change on to the settings; the
 * music toggle also starts or stops the track.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The switches for music, sounds and vibration, which act at once.</summary>
public sealed class SettingSound : MyBehaviour
{
    [Bound("Music/Switch")] private readonly Toggle music = null!;
    [Bound("Sound/Switch")] private readonly Toggle sound = null!;
    [Bound("Vib/Switch")] private readonly Toggle vib = null!;

    private static SettingData Settings => SaveDataMgr.S.GetData<SettingData>();

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Connect(music, Settings.BGMIndex != 0, SetMusic);
        Connect(sound, Settings.Sound, Settings.SetSound);
        Connect(vib, Settings.isVibrate, Settings.SetVibrate);
    }

    private static void Connect(Toggle toggle, bool isOn, Action<bool> changed)
    {
        // Set silently and before the handler is added, so that showing the stored state does not
        // count as the player's change.
        toggle.Set(isOn, tells: false);
        toggle.Changed += changed;
    }

    private static void SetMusic(bool isOn)
    {
        Settings.SetBGM(isOn);
        // Must come before PlayBGM, which reads the index and plays nothing at 0. Switching on
        // selects track 1.
        Settings.SetBGMIndex(isOn ? 1 : 0);
        if (isOn) AudioHelper.PlayBGM();
        else AudioHelper.StopBGM();
    }
}
