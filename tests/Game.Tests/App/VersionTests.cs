/*
 * Checks what VersionMgr.HandlerVersion does to the stored data of a player, depending on the
 * version code noted there. Each test fills the data models first, then calls HandlerVersion, then
 * reads the same models again. The cases cover a new player, an upgrade from an older version, and
 * the paying back of extra cards in a saved level.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class VersionTests : PlayerTest
{
    private static int Now => AndroidNativeHelper.S.GetAppVersionCode();

    [Fact]
    public void A_new_player_is_noted_once()
    {
        VersionMgr.S.HandlerVersion();
        var installed = Data<GameData>().installTimeStamp;
        Assert.Equal((Now, DateHelper.GetNowTimeStampMil(), NotificationUserType.NewUser), (Data<GameData>().appVersionCode, installed, Data<NotificationData>().userType));

        // The clock moves by hand, so an installation time written a second time would differ by
        // an hour; only the time of the last opening may follow.
        Time.Now = Time.Now.AddHours(1);
        VersionMgr.S.HandlerVersion();
        Assert.Equal((installed, DateHelper.GetNowTimeStampMil()), (Data<GameData>().installTimeStamp, Data<GameData>().lastOpenTimeStamp));
    }

    /// <summary>
    /// The rows sit on both sides of the limits: version 87 still gets the box notice and 88 does
    /// not, level 300 gets the silver notice and 285 does not. A player who has completed the
    /// silver guide gets no silver notice even at level 300.
    /// </summary>
    [Theory]
    [InlineData(87, 300, true, true)]
    [InlineData(88, 300, false, true)]
    [InlineData(87, 285, true, false)]
    [InlineData(10000, 300, false, true)]
    [InlineData(10000, 300, false, false, true)]
    public void An_upgrade_catches_up_with_what_came_since(int before, int level, bool getsBoxNotice, bool getsSilverNotice, bool knowsSilver = false)
    {
        if (knowsSilver) Data<GuideData>().Complete("guide_silver");
        Data<GameData>().SetVersionCode(before);
        Data<LevelsData>().SetCurLevel(level);
        Data<LevelsData>().SetSaveData(new LevelSaveData { level = level });
        Data<HotFixData>().SetLoaded(3);
        VersionMgr.S.HandlerVersion();

        Assert.Null(Data<LevelsData>().GetSaveData());
        Assert.False(Data<HotFixData>().GetLoaded(3));
        Assert.True(Data<GuideData>().IsComplete("guide_seal"));
        Assert.Equal(getsBoxNotice, Data<StarBoxData>().NeedShowUpgradeBox);
        // Zero stands for no notice of a special card waiting.
        Assert.Equal(getsSilverNotice ? (int)CardType.Silver : 0, Data<GameData>().GetCanShowNewSpecialCardType());
        Assert.Equal(NotificationUserType.OldUserFromUpgrade, Data<NotificationData>().userType);
    }

    /// <summary>
    /// The payment is not simply what was spent: 1100 gives 1050 and 450 gives 360. Without a
    /// purchase nothing is paid although 90 were spent, and a level that stays as a retry pays
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(3, 15, 1050, 1050)]
    [InlineData(3, 20, 1100, 1050)]
    [InlineData(2, 7, 450, 360)]
    [InlineData(1, 5, 120, 120)]
    [InlineData(0, 12, 90, 0)]
    [InlineData(3, 15, 1050, 0, true)]
    public void An_upgrade_pays_once_for_bought_cards_that_are_unused(int purchases, int cards, int spent, int expected, bool staysAsRetry = false)
    {
        var coins = Data<ItemData>().GetItemNum(ItemId.Coin);
        // The extra cards add up to the number in the row. For 15 there is one already selected
        // among the base cards, one on the left and 13 on the right, hence the subtraction of 2.
        Data<LevelsData>().SetSaveData(new()
        {
            level = 1,
            retryInfo = new(staysAsRetry, 0),
            costCoinNum = spent,
            baseCardDataList = [new() { isExtra = true, selected = true }, new()],
            extraSaveData = new() { addCount = purchases, leftCardData = [new()], rightCardData = [.. Enumerable.Range(0, cards - 2).Select(_ => new ExtraCardSaveData())] },
        });
        // Two machines with different versions take turns.
        for (var turn = 1; turn <= 3; turn++)
        {
            Data<GameData>().SetVersionCode(turn);
            VersionMgr.S.HandlerVersion();
        }
        // The sum is compared after all three turns, so paying in each turn would show: 3150
        // instead of 1050 in the first row.
        Assert.Equal(coins + expected, Data<ItemData>().GetItemNum(ItemId.Coin));
    }
}
