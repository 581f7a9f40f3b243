/*
 * Carries out, once, what the tapped notification's id stands for. HomePopups runs it as a step of
 * a first arrival: the id is taken from the home screen, reported, then looked up in a table whose
 * in_game number picks the action. A true result stops HomePopups from trying its later steps.
 */
using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Does what the notification promised that the game was opened from.</summary>
public sealed class PushAction(HomePanel home)
{
    /// <summary>False when the game was opened by itself, or the notification asks for nothing.</summary>
    public bool OnNotificationReceived()
    {
        if (string.IsNullOrEmpty(home.notiData)) return false;
        var notification = home.notiData;
        // Cleared before acting, so a later call finds nothing and returns false.
        home.notiData = null;
        // GetPushTime reads the first character, hence the empty check above. An id starting with
        // '1' reports 10 at hour 12, but 15 at hour 9.
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.notification_push_click, new()
        {
            ["notify_id"] = notification,
            ["push_time"] = GetPushTime(notification, DateHelper.GetNow().Hour),
        });
        // Anything but plain digits, such as "-5", leaves id at 0, and the lookup goes on with
        // that.
        int.TryParse(notification, NumberStyles.None, CultureInfo.InvariantCulture, out var id);
        return TableMgr.S.tableCfg.GetDataConfig<NotificationDataConfig>().Get(id) is { } row && Run(row.in_game);
    }

    /// <summary>The hour for which a notification was planned.</summary>
    public static int GetPushTime(string notification, int hour) => notification[0] switch
    {
        '1' => hour switch { >= 10 and < 15 => 10, >= 20 => 20, _ => 15 },
        '3' => 15,
        '4' => 20,
        _ => 10,
    };

    private bool Run(int action)
    {
        switch (action)
        {
            case 1:
                home.ForceOpenLevelPanel(isPlaying =>
                {
                    // True was already returned, so the remaining popups depend on this call.
                    if (!isPlaying) home.AfterHomeAnim(true);
                });
                return true;
            case 2:
                if (!home.isOpenGamePanel) home.ShowLands();
                return true;
            case 3:
                home.GetModel<ItemModel>().AddItem(ItemId.Wild, 1, ItemReason.NotificationGift);
                RewardPanel.Open([(ItemId.Wild, 1)], () => home.AfterHomeAnim(true));
                return true;
            case 4:
                home.Spin_HomePanel_Spin.OnSpinBtn();
                return true;
            case 5:
                home.Top_Coin_Top_Coin.OnAddBtn();
                return true;
            case 6:
                home.DaiyChallenge_HomePanel_DailyChallenge.OnBtn(DailyChallengePanel.NoPop).Forget();
                return true;
            default:
                // Lets HomePopups try its next step, though the click is already reported.
                return false;
        }
    }
}
