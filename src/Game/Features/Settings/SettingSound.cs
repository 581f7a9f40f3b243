/*
 * Keeps the toggles for music, sound and vibration in step with SettingData. They are first set
 * without telling anyone and only then connected, so opening the screen changes no setting. The
 * music switch and the track toggles all go through SetMusic, where track 0 is silence and toggle
 * i stands for track i + 1.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The switches for music, sounds and vibration, which act at once. Where there is room, the player also picks the tune.</summary>
public sealed class SettingSound : MyBehaviour
{
    [Bound("Music/Switch")] private readonly Toggle music = null!;
    [Bound("Sound/Switch")] private readonly Toggle sound = null!;
    [Bound("Vib/Switch")] private readonly Toggle vib = null!;
    [Bound("Tracks", Optional = true)] private readonly Node? trackRow = null;

    private List<Toggle> tracks = [];

    private static SettingData Settings => SaveDataMgr.S.GetData<SettingData>();

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        tracks = trackRow?.AllBelow<Toggle>(includeInactive: true) ?? [];
        ShowMusic();
        sound.Set(Settings.Sound, tells: false);
        vib.Set(Settings.isVibrate, tells: false);
        music.Changed += isOn => SetMusic(isOn ? Settings.LastTrack : 0);
        for (var i = 0; i < tracks.Count; i++)
        {
            // Each pass needs its own copy, since a lambda that captured i would see its last
            // value.
            var track = i + 1;
            tracks[i].Changed += _ => SetMusic(track);
        }
        sound.Changed += AudioHelper.SetSound;
        vib.Changed += Settings.SetVibrate;
    }

    /// <param name="track">0 for silence.</param>
    private void SetMusic(int track)
    {
        // Picking the current track again does not restart it, but ShowMusic still runs and ticks
        // a toggle that the tap had turned off.
        if (track != Settings.BGMIndex)
        {
            Settings.SetBGM(track != 0);
            Settings.SetBGMIndex(track);
            if (track == 0) AudioHelper.StopBGM();
            else AudioHelper.PlayBGM();
        }
        ShowMusic();
    }

    private void ShowMusic()
    {
        music.Set(Settings.BGMIndex != 0, tells: false);
        for (var i = 0; i < tracks.Count; i++) tracks[i].Set(Settings.BGMIndex == i + 1, tells: false);
    }
}
