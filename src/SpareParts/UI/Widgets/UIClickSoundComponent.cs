using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Gives the button or the switch beside it a sound of its own.</summary>
public sealed class UIClickSoundComponent : Component
{
    /// <summary>Played by those without one.</summary>
    public static string defaultSoundName { get; set; } = "";

    public string soundName { get; set; } = "";

    public void PlaySound()
    {
        var name = soundName != "" ? soundName : defaultSoundName;
        if (name != "") AudioMgr.S.PlaySound(name);
        else HostLog.Error($"{Node.PathName} has no sound to play.");
    }

    public void PlayToggleSound(bool isOn) => PlaySound();

    protected override void OnCreate()
    {
        if (Get<Button>() is { } button) button.Clicked += PlaySound;
        if (Get<Toggle>() is { } toggle) toggle.Changed += PlayToggleSound;
    }
}
