namespace ZendaFramework;

/// <summary>Hears of panels that ask to be reported when they open and close.</summary>
public interface IPanelEventLogger
{
    void LogPanelOpen(string panelName, PanelEventLogType type);

    void LogPanelClose(string panelName, PanelEventLogType type);
}
