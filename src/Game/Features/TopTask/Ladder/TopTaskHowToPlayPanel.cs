/*
 * Picks the title for points or cards at each opening, and leaves active only the nodes tagged for
 * that kind.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the race that runs.</summary>
[UIInfoConfig(nameof(TopTaskHowToPlayPanel))]
public sealed class TopTaskHowToPlayPanel : RulesPanel
{
    [Bound("Page/Ribbon/Label")] private readonly MyText title = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        title.Value = TopTaskLooks.Title;
        TopTaskLooks.ShowMode(Node);
    }
}
