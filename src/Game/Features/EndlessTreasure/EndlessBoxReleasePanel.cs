using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>All the treasure's bought boxes side by side, on any day, for those who review the game's products.</summary>
[UIInfoConfig(nameof(EndlessBoxReleasePanel))]
public sealed class EndlessBoxReleasePanel : TreasureScreen
{
    [Bound] private readonly Node boxRoot = null!;

    /// <inheritdoc cref="EndlessBoxPanel.Open"/>
    public static void Open(int position) => UIMgr.S.OpenPanel<EndlessBoxReleasePanel>(position);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var rows = EndlessTreasureSystem.Boxes.data.Values.Where(EndlessTreasureSystem.IsSold).OrderBy(row => row.id);
        foreach (var (card, row) in boxRoot.AllBelow<EndlessReleaseBox>().Zip(rows)) card.Init(row);
    }
}
