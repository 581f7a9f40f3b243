/*
 * Starts the app on a level-72 save and opens the shop, one of its positions or a store message.
 * Build sets the save data, the guides and the language before AppLoader.Begin, and leaves the
 * state's action to a timer, because the shop tab is reached through the home panel. Panels holds
 * an action for each state, and States is read from its keys.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The shop and what belongs to it, as they open over the home screen.</summary>
public sealed class ShopScene : Scene
{
    private const float HomeSeconds = 3;

    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["tab"] = OpenTab,
        ["middle"] = () => OpenAt(0.66f),
        ["lower"] = () => OpenAt(0.3f),
        ["end"] = () => OpenAt(0),
        ["claimed"] = () =>
        {
            // Uses up the free rewards before the shop opens. The loop below adds views until
            // WatchAdMax reports the limit, so it needs no change when the limit does.
            Data<DailyRewardData>().SetLastReviewFreeTime(GameClock.S.DCServerTime);
            Data<DailyRewardData>().CheckWatchAdCount();
            while (!Data<DailyRewardData>().WatchAdMax()) Data<DailyRewardData>().AddWatchAdCount();
            UIMgr.S.OpenPanel<ShopPanel>();
        },
        ["free-store"] = () => GameIAPMgr.S.Buy(4),
        ["not-bought"] = () => IAPTipPanel.Open(1),
        ["not-saved"] = () => IAPTipPanel.Open(5),
        ["offline"] = () => IAPTipPanel.Open(2),
    };

    public override string About => "the shop and the store";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    /// <summary>
    /// This makes 6 seconds: 3 for the home screen and 3 for the state. OpenAt spends 2.5 of the
    /// latter waiting, so half a second is left after the scroll.
    /// </summary>
    public override float Seconds => HomeSeconds + 3;

    public override void Build(Node root, LookOptions options)
    {
        LandPictures.IsImpatient = true;
        Data<LevelsData>().SetCurLevel(72);
        Data<GuideData>().Complete("guide_bookShelf");
        GuideHelper.ForceSkipGuide();
        I18NMgr.S.ChangeLanguage(options.Language);
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        // The action is looked up here, not when the timer fires, so an unknown state throws
        // during Build. An empty one takes "tab".
        Later(HomeSeconds, Panels[options.State.Length > 0 ? options.State : States[0]]);
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();

    private static void Later(float seconds, Action call) => ZendaFramework.Timer.S.Post2Scale(_ => call(), seconds);

    private static void OpenTab() => UIMgr.S.FindPanel<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Shop);

    /// <param name="position">1 is the upper end of the column, 0 the lower one.</param>
    private static void OpenAt(float position)
    {
        OpenTab();
        // ShopPanel is looked up only when the time is over, as switching the tab doesn't promise
        // that it is there at once.
        Later(2.5f, () => UIMgr.S.FindPanel<ShopPanel>()!.Node.GetBelow<ScrollView>()!.VerticalPosition = position);
    }
}
