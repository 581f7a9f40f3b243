namespace ZendaFramework;

/// <summary>The framework's own events, told of in the same way as those of <see cref="EventID"/>.</summary>
public enum EngineEventID
{
    /// <summary>A large screen has closed. The home screen comes to the fore if it was the last one.</summary>
    OnPanelUpdate = 1000000,

    /// <summary>The player wants to go back: <c>KeyCodeEventInfo info</c>. <c>UIMgr</c> closes the topmost panel that allows it.</summary>
    BackKeyDown = 1000001,

    /// <summary>The device's date is another. Nobody answers: <see cref="EventID.NewDayByLocal"/> begins the game's day.</summary>
    OnDateUpdate = 1000002,

    /// <summary>The language of the screens is another. Every text follows.</summary>
    OnLanguageChange = 1000003,
}
