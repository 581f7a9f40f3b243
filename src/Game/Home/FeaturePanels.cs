using ZendaFramework;

namespace MainGame;

/// <summary>
/// Opens the screens of features by the names of their classes. A feature that this build has no screen for shows no way to it.
/// </summary>
public static class FeaturePanels
{
    public static bool Has(string name) => Find(name) != null;

    /// <summary>False when there is no such screen.</summary>
    public static bool Open(string name, params object?[] args) => Open(name, PanelType.Auto, null, args);

    /// <inheritdoc cref="Open(string,object?[])"/>
    public static bool OpenTop(string name, Action<AbstractPanel>? whenOpen, params object?[] args) => Open(name, PanelType.Top, whenOpen, args);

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
