using ZendaFramework;

namespace MainGame;

public sealed class SettingData : IDataClass
{
    public bool Sound { get; set; } = true;

    public bool BGM { get; set; } = true;

    /// <summary>The music track; 0 for silence.</summary>
    public int BGMIndex { get; set; } = 1;

    /// <summary>The track that played before the last change. Music that is switched on again begins with it.</summary>
    public int LastTrack { get; set; } = 1;

    public bool isReminders { get; set; } = true;

    public bool isVibrate { get; set; } = true;

    public void SetSound(bool isOn) => Sound = Changed(isOn);

    public void SetBGM(bool isOn) => BGM = Changed(isOn);

    public void SetBGMIndex(int track)
    {
        if (BGMIndex != 0) LastTrack = BGMIndex;
        BGMIndex = Changed(track);
    }

    public void SetReminders(bool isOn) => isReminders = Changed(isOn);

    public void SetVibrate(bool isOn) => isVibrate = Changed(isOn);
}
