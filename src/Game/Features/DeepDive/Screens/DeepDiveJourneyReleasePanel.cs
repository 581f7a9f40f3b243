using ZendaFramework;

namespace MainGame;

/// <summary>For a store's review: the paid shells of all groups at once, each of which can be bought.</summary>
[UIInfoConfig(nameof(DeepDiveJourneyReleasePanel))]
public sealed class DeepDiveJourneyReleasePanel : DiveScreen
{
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var paid = DiveNodes.All.Where(node => node.IsPaid).ToList();
        var grandPrize = DiveNodes.OfGroup(DeepDiveJourneyModel.LowestGroup).LastOrDefault();
        Path.Build(paid, grandPrize, (index, _) =>
        {
            if (index < paid.Count) Journey.BuyWithoutMoving(paid[index]);
        });
        ShowGrandPrize(grandPrize);
        ShowPearls();
    }

    protected override void AskForNewWeek(string title, string words, Action<bool> answer) => PublicConfirmDialogPanel.Open(title, words, answer);
}
