using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the island race: from its entry through the start onto the map, where three islands have their say.</summary>
[UIInfoConfig(nameof(GuideIslandRushPanel))]
public sealed class GuideIslandRushPanel : HomeGuide
{
    private const int FirstOnMap = 4;
    private const int MiddleIsland = 4;

    /// <summary>A screen has come in by then.</summary>
    private const float ArrivalSeconds = 0.5f;

    protected override int maxGuide => 6;

    protected override string GuideName => IslandRushModel.GuideName;

    protected override bool RestartsHomePopups => false;

    /// <summary>For a layout whose bubbles have a button.</summary>
    public void OnGotBtn()
    {
        AudioHelper.PlaySound(1);
        NextGuide();
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.island_rush_unlcok);
    }

    protected override void ShowGuide(int step)
    {
        IsDimmed = step is 1 or > FirstOnMap;
        // Once the player has found the entry the lesson does not come again, wherever the tap has led him.
        IsTaught = step > 1;
        if (step is > 1 and <= FirstOnMap) ReportStep(step - 1);
        switch (step)
        {
            case 1: AskForTap(Home.IslandRush_HomePanel_IslandRush.Button); break;
            case 2 when !IsOpen<IslandRushStartPanel>(): Postpone(); break;
            case 2: Follow(AskForStart()); break;
            case 3: Follow(WaitForField()); break;
            case FirstOnMap: Follow(Explain(0, map => map.playerContent)); break;
            case 5: Follow(Explain(MiddleIsland, _ => null)); break;
            default: Follow(Explain(IslandRushStatusInfo.TreasureIsland, map => map.GradPrizeIslandPos)); break;
        }
    }

    protected override void OnCompleted() => ReportStep(maxGuide + 1);

    private static void ReportStep(int step) => EventReportMgr.S.ReportEventByConfig(GameReportEvents.island_rush_guide, new() { ["step"] = step });

    private async Task AskForStart()
    {
        GoOnWhen(IsOpen<IslandRushFindPlayersPanel>);
        var popup = await WaitForScreen<IslandRushStartPanel>();
        Disable(popup.CloseBtn);
        await Pause(ArrivalSeconds);
        PointAt(popup.StartBtn.Node);
        Listen(popup.StartBtn, NextGuide);
    }

    private Task WaitForField()
    {
        GoOnWhen(IsOpen<IslandRushPanel>);
        return WaitForScreen<IslandRushFindPlayersPanel>();
    }

    /// <param name="getCompany">What stands on the island and is lifted with it.</param>
    private async Task Explain(int index, Func<IslandRushPanel, Node?> getCompany)
    {
        var map = await WaitForScreen<IslandRushPanel>();
        if (curGuide == FirstOnMap) await Pause(ArrivalSeconds + 0.1f);
        if (!map.hasOpen)
        {
            Postpone();
            return;
        }
        IsDimmed = true;
        ReportStep(curGuide);
        var island = map.GetIRIslandItem(index);
        Lift(island.Node);
        if (getCompany(map) is { } company) Lift(company);
        island.ShowGuidePop(canClickClose: false);
        OnGiveBack(() => island.SetCanClickShowPop(true));
        await WaitUntil(() => !IsOpen<GameTipPanel>());
        await Pause(0.1f);
        NextGuide();
    }
}
