namespace ZendaFramework;

/// <summary>What a panel does to all panels below it.</summary>
[Flags]
public enum PanelHideMask : byte
{
    None = 0,

    /// <summary>They stay visible but take no taps.</summary>
    UnInteractive = 1,

    Hide = 2,
}
