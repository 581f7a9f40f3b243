using ZendaFramework;

namespace MainGame;

/// <remarks>The gift for travellers: offered from some level on, once a day.</remarks>
public sealed partial class ShopModel
{
    private const int LastLevelWithoutGift = 10;

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    /// <summary>Offers the gift to players who are far enough; it stays offered.</summary>
    public void TryUnlockTodayTour()
    {
        if (IsTodayTourUnlock() || Level <= LastLevelWithoutGift) return;
        Shop.SetTodayTourGiftUnlock(true);
        EnumEventSystem.S.Send(EventID.RefreshTodayTourGift);
    }

    public bool IsTodayTourUnlock() => Shop.isTodayTourGiftUnlock;

    public bool IsShowTodayTourGift() => IsTodayTourUnlock() && Shop.todayTourGiftBuyCount <= 0;

    /// <summary>Which of the three gifts fits the player's level.</summary>
    public int GetTourShowType() => Level switch
    {
        < 21 => 1,
        <= 35 => 2,
        _ => 3,
    };

    private void OnUseCoin(int key, object?[] args) => TryUnlockTodayTour();
}
