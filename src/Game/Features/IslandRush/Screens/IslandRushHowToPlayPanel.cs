/*
 * Fills the three rule texts and the grand prize from the race's model each time the panel opens;
 * nothing is refreshed while it stays open, and the one button only closes it.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the island race in three pictures.</summary>
[UIInfoConfig(nameof(IslandRushHowToPlayPanel))]
public sealed class IslandRushHowToPlayPanel : IslandRushScreen
{
    [Bound("Page/Part1/Strip/Words")] private readonly MyText txtPart1 = null!;
    [Bound("Page/Part2/Strip/Words")] private readonly MyText txtPart2 = null!;
    [Bound("Page/Part3/Strip/Words")] private readonly MyText txtPart3 = null!;
    [Bound] private readonly MyText txtGrandPrize = null!;
    [Bound] private readonly MyButton gotIt = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // The default number is for a player who can still join; otherwise the model's total is
        // told, so the same page can show different numbers before and after joining.
        var levels = Model.CanParticipate() ? Model.GetDefaultRequiredLevels() : Model.GetTotalRequiredLevels();
        txtPart1.Value = I18NMgr.GetCurStr(LanguageDefine.island_rush_intro1, Model.GetInitialBotCount());
        txtPart2.Value = I18NMgr.GetCurStr(LanguageDefine.island_rush_intro2, levels);
        txtPart3.Value = I18NMgr.GetCurStr(LanguageDefine.island_rush_intro3, Figures.Write(Model.GetTotalCoinPool()));
        txtGrandPrize.Value = PrizeText;
    }

    protected override void AddEvent() => OnClick(gotIt, CloseSelfPanel);
}
