using ZendaFramework;

namespace MainGame;

/// <summary>The settings file's section "sharing": web addresses, each of which may be empty.</summary>
public sealed class ShareSettings
{
    public static ShareSettings S => InUse.S.Section;

    /// <summary>Where others get the game. It ends every shared text.</summary>
    public string link { get; set; } = "";

    /// <summary>Opens when a text has been copied.</summary>
    public string textPage { get; set; } = "";

    /// <summary>Opens when a picture has been saved.</summary>
    public string picturePage { get; set; } = "";

    private sealed class InUse : TSingleton<InUse>
    {
        public ShareSettings Section { get; } = Settings.Section<ShareSettings>("sharing");
    }
}
