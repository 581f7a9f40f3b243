/*
 * Stages rise in order, so ClosePanel can compare against OnlyVisible.
 */
namespace ZendaFramework;

public enum ePanelState : byte
{
    UnInit = 0,
    Loading = 1,
    Ready = 2,
    UnVisible = 3,

    /// <summary>Seen, but without taps.</summary>
    OnlyVisible = 4,

    Interactive = 5,
}
