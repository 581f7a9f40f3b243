/*
 * Lists the lands of the journey, one LandItem per row, and redraws the rows when a box is opened,
 * since their box marks depend on it.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>All lands of the journey in a row. It opens where the player is.</summary>
[UIInfoConfig(nameof(LandPanel), isNeedRefreshHome: true)]
public sealed class LandPanel : AbstractPanel
{
    [Bound] private readonly USimpleListView listView = null!;
    [Bound] private readonly PageTop top = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var count = this.GetModel<LandModel>().GetLandMap().Count;
        listView.SetCellRenderAction((row, index) => row.Get<LandItem>()!.Show(index + LandModel.FirstLand, isLast: index == count - 1));
        listView.SetDataCount(count);
        // Turns a land id back into a row index, the reverse of the sum above; an id below
        // FirstLand falls back to row 0.
        listView.Jump2Index(Math.Max(0, this.GetSystem<LandSystem>().GetCurBgIdByCurLevel() - LandModel.FirstLand));
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        top.ShowWithoutTabs(listView.Node, CloseSelfPanel);
        RegisterEvent(EventID.BoxOpen, (_, _) => listView.ForceRefreshListView());
    }
}
