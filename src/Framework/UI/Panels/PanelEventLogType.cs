namespace ZendaFramework;

/// <summary>How openings and closings of a panel are reported to <see cref="IPanelEventLogger"/>.</summary>
public enum PanelEventLogType
{
    None = 0,
    Single = 1,
    LifeCircleSingle = 2,
    Repeat = 3,
    Mix = 4,
}
