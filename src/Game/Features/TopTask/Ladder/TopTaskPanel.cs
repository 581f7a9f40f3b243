using ZendaFramework;

namespace MainGame;

/// <summary>The race as a rope ladder up a mountain.</summary>
[UIInfoConfig(nameof(TopTaskPanel))]
public sealed class TopTaskPanel : TopTaskLadder;
