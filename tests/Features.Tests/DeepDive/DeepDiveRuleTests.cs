/*
 * Checks the rules of the weekly dive on the model and the system directly, without opening a
 * screen. Start puts the player at level 40 and sets up the group, after which he holds 20 pearls,
 * and the expected sums build on that. MoveClock sets the time that the journey reads, so a test
 * that cares for the start of the week moves the clock before Start and again after it.
 */
using System.Globalization;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class DeepDiveRuleTests : PlayerTest
{
    private static DeepDiveJourneyModel Model => PlayerArchitecture.S.GetModel<DeepDiveJourneyModel>();

    private static DeepDiveJourneySystem Journey => PlayerArchitecture.S.GetSystem<DeepDiveJourneySystem>();

    /// <summary>Times are UTC; 10 August is a Sunday.</summary>
    [Theory]
    [InlineData("08-10 15:59:00", "08-11 07:59:01", "0m 59s")]
    [InlineData("08-10 17:00:00", "08-11 08:00:00", "Finished")]
    [InlineData("08-11 07:00:00", "08-11 07:00:00", "1h 0m")]
    [InlineData("08-11 07:00:00", "08-11 07:59:57", "0m 3s")]
    [InlineData("08-11 07:00:00", "08-11 07:59:58", "Finished")]
    [InlineData("08-11 08:00:00", "08-11 08:00:00", "7d 0h")]
    [InlineData("08-12 00:00:00", "08-17 06:58:59", "1d 1h")]
    [InlineData("08-06 10:00:00", "09-24 10:00:00", "Finished")]
    public void A_week_ends_on_Monday_at_eight_and_gives_no_pearls_after(string begun, string now, string left)
    {
        MoveClock(begun);
        Start();
        MoveClock(now);
        // Five pearls times two make ten, so a running week ends at 20 + 10 = 30 and a finished
        // one stays at 20. The cases at 07:59:57 and 07:59:58 show that the last two seconds
        // before eight already count as finished.
        Journey.AddCollections(5, 999, 2);
        Assert.Equal((left, left == "Finished" ? 20 : 30), (Journey.GetEndTimeFormatted().Text, Journey.GetCollections()));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1, 1.99f, 1.99f, 1.99f)]
    [InlineData(2, 2f)]
    [InlineData(2, 5.99f)]
    [InlineData(3, 1.99f, 14.99f)]
    [InlineData(4, 15f)]
    [InlineData(1, 999f)]
    public void The_first_group_goes_by_the_largest_purchase(int group, params float[] prices)
    {
        // Three purchases of 1.99 stay in group 1 though they add up to 5.97, because the largest
        // one decides and not the sum. A price of 999 falls back to group 1.
        foreach (var price in prices) Data<IAPSaveData>().AddChargeData(new ChargeData(2, price, null, null));
        Start();
        // A node's id is its group times 100 plus its place, so group 3 starts at 301.
        Assert.Equal(group * 100 + 1, Journey.GetCurrentNode()!.id);
    }

    /// <summary>A letter a week: the path completed, something bought, both, or nothing.</summary>
    [Theory]
    [InlineData(1, "---", "111")]
    [InlineData(1, "-c-", "122")]
    [InlineData(2, "cc-", "233")]
    [InlineData(2, "*b**", "2223")]
    [InlineData(3, "-b---", "33322")]
    [InlineData(3, "c-", "32")]
    [InlineData(4, "c*-b-", "55443")]
    public void Groups_move_from_week_to_week(int first, string weeks, string groups)
    {
        Start();
        // Comes after Start, whose InitializeGroup chooses a group by itself.
        Model.SetGroup(first);
        // The query is lazy and lives through the weeks while string.Concat reads it, so it must
        // be read just once.
        var paths = weeks.Select(week =>
        {
            if (week is 'b' or '*') Journey.RecordPurchase();
            if (week is 'c' or '*') Model.SetStage(9);
            // Closes the week, so the purchase and the stage have to be recorded before it.
            Journey.ManualRefresh();
            return Journey.GetCurrentNode()!.plan_id;
        });
        Assert.Equal(groups, string.Concat(paths));
    }

    [Theory]
    [InlineData(2, new[] { 65 }, false, 3, 1)]
    [InlineData(2, new[] { 65, 65 }, false, 3, 1)]
    [InlineData(2, new[] { 65 }, true, 3, 0)]
    [InlineData(2, new[] { 66, 67, 2 }, false, 2, 0)]
    [InlineData(1, new[] { 65 }, false, 1, 0)]
    public void A_purchase_opens_only_its_own_node_and_counts_only_within_the_week(int stage, int[] products, bool isLate, int stageAfter, int counted)
    {
        Start();
        Model.SetStage(stage);
        // An hour after the week's end the purchase still moves the stage from 2 to 3, but the
        // week's count stays 0.
        if (isLate) MoveClock("08-11 09:00:00");
        foreach (var product in products) IAPHandlerController.HandlePurchaseSuccess(GameIAPMgr.S.GetStoreKeyById(product), notRestore: false);
        Assert.Equal((stageAfter, counted), (Journey.GetStage(), Model.GetData().PurchasedThisPeriodNum));
    }

    [Fact]
    public void A_node_is_claimed_once_and_the_ended_week_is_kept_for_the_profile()
    {
        Start();
        Journey.AddCollections(100, 9, 1);
        var (first, second) = (Journey.GetNodeById(101)!, Journey.GetNodeById(102)!);
        // ToArray runs the three claims in order: the second node is refused while the first is
        // closed, the first is opened, and the repeat is refused. One claim costs 20 of the 120
        // pearls.
        Assert.Equal([false, true, false], new[] { second, first, first }.Select(Journey.TryClaim).ToArray());
        Assert.Equal(100, Journey.GetCollections());

        Journey.ManualRefresh();
        Model.InitializeGroup();
        var last = Data<DeepDiveJourneyLastData>().journeyData!;
        Assert.Equal((1, 1, 120), (last.Group, last.Stage, last.DeepDiveTotalNum));
        Assert.Equal((0, 0, 0), (Journey.GetCollections(), Journey.GetStage(), Model.GetData().DeepDiveTotalNum));
    }

    [Fact]
    public void A_saved_stage_past_the_end_is_the_start()
    {
        Start();
        // Writes the stage into the saved data itself, not through Model.SetStage, to imitate a
        // save whose stage lies past the path.
        Model.GetData().SetStage(9);
        Assert.True(Journey.TryClaim(Journey.GetNodeById(101)!));
        Assert.Equal(1, Journey.GetStage());
    }

    [Theory]
    [InlineData(1009, "1009")]
    [InlineData(1010, "1.01k")]
    [InlineData(1_500_000, "1.5M")]
    public void Many_pearls_are_written_short(int count, string text) => Assert.Equal(text, DiveScreen.FormatPearls(count));

    private static void Start()
    {
        Data<LevelsData>().SetCurLevel(40);
        Model.InitializeGroup();
    }

    /// <summary>
    /// The invariant culture keeps the parsing independent of the machine's settings.
    /// </summary>
    private void MoveClock(string utc) => Time.Now = DateTime.Parse($"2025-{utc}", CultureInfo.InvariantCulture);
}
