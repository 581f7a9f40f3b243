namespace ZendaFramework;

/// <summary>Holds the effects that are shown above the panels.</summary>
public sealed class ScreenEffectPanel : AbstractPanel;
