using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the deep dive in three pictures.</summary>
[UIInfoConfig(nameof(DeepDiveJourneyHowToPlayPanel))]
public sealed class DeepDiveJourneyHowToPlayPanel : RulesPanel;
