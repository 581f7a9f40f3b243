using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the travel journal in three pictures.</summary>
[UIInfoConfig(nameof(JournalHowToPlayPanel))]
public sealed class JournalHowToPlayPanel : RulesPanel;
