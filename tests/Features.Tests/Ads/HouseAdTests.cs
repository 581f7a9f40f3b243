/*
 * Tests the game's own ad card, from the wait for its close button to the payment when the program
 * ends early. The constructor has already opened a card and run one second, so the times in the
 * tests come on top of that.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class HouseAdTests : PlayerTest
{
    private readonly List<bool> answers = [];

    public HouseAdTests()
    {
        StartAds();
        Assert.True(GameAdMgr.S.ShowReward(answers.Add));
        Host.Run(1);
    }

    private static Node Close => UIMgr.S.FindPanel<HouseCardPanel>()!.Node.FindBelow("Close")!;

    [Fact]
    public void A_card_can_be_closed_after_three_seconds_and_earns_its_reward_once()
    {
        Assert.False(GameAdMgr.S.HasRewardAd());
        Assert.False(Close.Active);
        Host.Run(3);
        Host.Tap(Close);
        Host.Run(1);
        Assert.Equal([true], answers);
        Assert.True(GameAdMgr.S.HasRewardAd());
    }

    /// <param name="farewell">How long the program stays for whoever still has something to send; 0 when it ends for another reason.</param>
    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(0, 3, false)]
    [InlineData(3, 0, true)]
    [InlineData(3, 3, true)]
    public void Who_closes_the_window_keeps_what_he_has_earned(float seconds, float farewell, bool isEarned)
    {
        // With the constructor's second this makes one or four seconds, short of the three that
        // earn the reward or past them. Quit alone must pay too, as the case with no farewell
        // shows.
        Host.Run(seconds);
        if (farewell > 0) Host.Engine.Close();
        Host.Run(farewell);
        Host.Engine.Quit();
        Host.Step();
        Assert.Equal(isEarned ? [true] : [], answers);
    }
}
