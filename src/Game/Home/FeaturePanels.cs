using ZendaFramework;

namespace MainGame;

/// <summary>
/// Opens the screens of features by the names of their classes. A feature that this build has no screen for shows no way to it.
/// </summary>
public static class FeaturePanels
{
    public static bool Has(string name) => Find(name) != null;

    public static bool IsOpen(string name) => Find(name) is { } panel && UIMgr.S.FindPanel(panel.hashID) != null;

    public static void Close(string name)
    {
        if (Find(name) is { } panel) UIMgr.S.ClosePanelAsUIID(panel.hashID);
    }

    /// <summary>False when there is no such screen.</summary>
    public static bool Open(string name, params object?[] args) => Open(name, PanelType.Auto, null, args);

    /// <inheritdoc cref="Open(string,object?[])"/>
    public static bool OpenTop(string name, Action<AbstractPanel>? whenOpen = null) => Open(name, PanelType.Top, whenOpen);

    /// <summary>Opens a screen that belongs to another one and closes with it.</summary>
    public static void OpenDependant(AbstractPage master, string name, Action<AbstractPanel>? whenOpen, params object?[] args)
    {
        if (Find(name) is { } panel) UIMgr.S.OpenDependPanel(master.panelID, panel.hashID, whenOpen, 1, args);
    }

    public static void CloseDependant(AbstractPage master, string name)
    {
        if (Find(name) is { } panel) UIMgr.S.CloseDependPanel(master.panelID, panel.hashID);
    }

    /// <inheritdoc cref="Open(string,object?[])"/>
    public static bool Open(string name, PanelType band, Action<AbstractPanel>? whenOpen, params object?[] args)
    {
        if (Find(name) is not { } panel) return false;
        UIMgr.S.OpenPanel(panel.hashID, band, whenOpen, args);
        return true;
    }

    private static UIInfoConfigAttribute? Find(string name) =>
        typeof(FeaturePanels).Assembly.GetType($"{nameof(MainGame)}.{name}") is { } panel ? UIInfoConfigAttribute.Of(panel) : null;
}
