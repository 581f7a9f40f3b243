using MainGame.Playing;

namespace MainGame.Tests;

public abstract class NotificationTest : PlayedTest
{
    /// <summary>Too early for the daily challenge and far from a new land: nothing special is to be said of it.</summary>
    protected const int QuietLevel = 5;

    protected static NotificationSystem Notifications => PlayerArchitecture.S.GetSystem<NotificationSystem>();

    protected ScriptedNotifications Helper { get; } = ScriptedNotifications.Create();

    protected void BeginScripted(SavedGame save) => Begin(save with { BeforeStart = Helper.Install });

    protected static void TakeLandBoxes()
    {
        foreach (var land in Enumerable.Range(1, 10)) Data<LandData>().SetReceive(land);
    }

    protected static void FillStarBox(int missing)
    {
        var (have, need) = PlayerArchitecture.S.GetSystem<StarBoxSystem>().GetProgress();
        Items.ModifyItem(ItemId.Star, Items.GetStarNum() + need - have - missing, sendEvent: false);
    }
}
