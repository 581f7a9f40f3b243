namespace ZendaFramework;

/// <summary>The band in which a panel is stacked.</summary>
public enum PanelType : byte
{
    Bottom = 0,
    Auto = 1,
    Top = 2,
}
