/*
 * Plays short runs of days through Year and checks both sides of it: ordinary runs have to end
 * without a complaint, and a run with a planted fault has to stop with the complaint that fits.
 * Faults holds the planted ones under the names the theory passes in. They reach the game through
 * its shared singletons and Switches, which is why Dispose restores the switches after each case.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A few days of a year; <c>tools/Year</c> plays all of it.</summary>
public sealed class YearTests : IDisposable
{
    /// <summary>
    /// Attribute arguments have to be constants, so the theory passes a key and finds the action
    /// here. A key changed on one side only ends in a KeyNotFoundException.
    /// </summary>
    private static readonly Dictionary<string, Action> Faults = new()
    {
        ["the disk hears nothing after a gain"] = () => OnGain(reason: 7, () => SaveDataMgr.S.Abandon()),
        ["coins come unannounced"] = () => OnGain(reason: 5, () => SaveDataMgr.S.GetData<ItemData>().itemMaps[ItemId.Coin]++),
        ["the wheel forgets its turn"] = () => EnumEventSystem.S.Register(EventID.SpinSuccess, (_, _) =>
        {
            SaveDataMgr.S.GetData<SpinData>().freeSpinHistory.Clear();
            UIMgr.S.OpenPanel<SpinPanel>();
        }),
        ["a reward is only shown"] = () => OnGain(reason: 5, () => GameUIHelper.OpenRewardPanel([(ItemId.Hammer, 99)], null)),
        ["the race stays locked"] = () => Switches.TopTaskUnlockLevel.Turn(500),
    };

    public void Dispose() => Switches.Restore();

    [Fact]
    public void A_new_player_keeps_what_he_earns_though_he_is_killed_often()
    {
        // The run has to contain at least three kills, or finishing it would say nothing about
        // surviving them.
        var year = new Year(new(Seed: 1, [Noon(1, 1), Noon(1, 2)], [(AllLanguage.English, 9)]) { FramesBetweenKills = 1000, KillsAfterGains = 0.2 });
        year.Play();
        Assert.True(year.Kills.Total >= 3, year.Report);
    }

    [Fact]
    public void An_old_hand_enters_every_event_and_holiday()
    {
        DateTime[] days = [Noon(9, 9), Noon(10, 11), Noon(11, 1)];
        var year = new Year(new(Seed: 1, days, [(AllLanguage.English, 3)]) { FirstLevel = 90, KillsAfterGains = 0.1 });
        year.Play();
        Assert.True(year.Kills.Total >= 3 && year.Ledger.Bought.Total >= 3, year.Report);
    }

    [Theory]
    // So early he has no account, whose copy would complain first.
    [InlineData("the disk hears nothing after a gain", "but was granted", 20)]
    [InlineData("coins come unannounced", "of Coin, but was granted")]
    [InlineData("the wheel forgets its turn", "Given twice: free turn")]
    [InlineData("a reward is only shown", "shows 99 of Hammer")]
    [InlineData("the race stays locked", "Never entered: TopTaskPanel")]
    public void A_planted_fault_is_found(string fault, string complaint, int level = 39)
    {
        // Assert.Throws accepts PlayException itself and no other type, so a fault that merely
        // crashes the game does not count as found.
        var year = new Year(new(Seed: 1, [Noon(8, 6)], []) { FirstLevel = level, KillsAfterGains = 0, BeforeStart = Faults[fault] });
        Assert.Contains(complaint, Assert.Throws<PlayException>(() => year.Play()).Message);
    }

    private static DateTime Noon(int month, int day) => new(2025, month, day, 12, 0, 0);

    private static void OnGain(int reason, Action act) => EnumEventSystem.S.Register<ItemNumChange>(change =>
    {
        // Gains with other reasons pass untouched, so the fault strikes only at its own kind.
        if (change.Reason == reason) act();
    });
}
