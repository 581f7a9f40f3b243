/*
 * Starts the app on a prepared save and opens one view of the profile in it. Build writes the
 * level, challenge results, picture, frame and word counts before AppLoader.Begin, so the app
 * starts with them. The view itself waits on a timer, because an action such as "tab" needs the
 * home panel to exist. Panels maps each state to its action, and States is read from its keys, so
 * a new entry there is a new state.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The player's profile and everything to change in it.</summary>
public sealed class ProfileScene : Scene
{
    private static readonly ProfileDisplayData Other = new()
    {
        userid = "123456789", name = "Maximiliane", level = 1204, avatarId = "13", avatarFrameId = 2, perfectPassNum = 987,
        bookUnlockNum = 24, bookFinishedNum = 17, landsNum = 31, dcCompleteNum = 120, dcBestRank = "2", dc1stNum = 0,
        wordStatisticalDic = new() { [2] = 12, [3] = 9120, [4] = 12034, [5] = 6021, [6] = 1402, [7] = 310, [8] = 44, [9] = 3 },
    };

    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["tab"] = () => UIMgr.S.FindPanel<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Profile),
        ["tab-end"] = () => ScrollDown(),
        ["tip"] = () => UIMgr.S.OpenPanel<ProfilePanel>(panel =>
            ZendaFramework.Timer.S.Post2Scale(_ => panel.Node.FindBelow("PerfectBtn")!.Get<MyButton>()!.Click(), 4)),
        ["other"] = () => ProfilePanel.Open(Other),
        ["edit"] = () => UIMgr.S.OpenPanel<EditProfilePanel>(),
        ["edit-frames"] = () => UIMgr.S.OpenPanel<EditProfilePanel>(panel =>
            panel.RegisterOpenAction(() => panel.Node.FindBelow("FrameBtn")!.Get<Toggle>()!.IsOn = true)),
        ["buy"] = () => ProfileUnlockHeadPanel.Open(13),
        ["name"] = () => UIMgr.S.OpenPanel<ProfileNamePanel>(),
        ["first-head"] = () => UIMgr.S.OpenPanel<ProfileHeadPanel>(),
    };

    public override string About => "the player's profile";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    /// <summary>
    /// The state "tip" takes longest: 3 seconds until its panel is opened and 4 more until the
    /// click make about 7, which leaves a second for the tip to appear.
    /// </summary>
    public override float Seconds => 8;

    public override void Build(Node root, LookOptions options)
    {
        var player = SaveDataMgr.S.GetGameData();
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(92);
        ShowChallenges(SaveDataMgr.S.GetData<DailyChallengeData>());
        GuideHelper.ForceSkipGuide();
        I18NMgr.S.ChangeLanguage(options.Language);
        player.SetHeadId(2);
        player.SetHeadFrameId(1);
        // Each pair is a word length and a count, so (3, 210) adds 210 words of three letters.
        foreach (var (length, count) in new[] { (2, 4), (3, 210), (4, 305), (5, 140), (6, 31), (7, 6) }) player.AddWordStatisticalDic(length, count);
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        // The action is looked up when the timer fires, so an unknown state throws then and not
        // during Build. An empty state takes the first entry.
        ZendaFramework.Timer.S.Post2Scale(_ => Panels[options.State.Length > 0 ? options.State : States[0]](), 3);
    }

    private static void ShowChallenges(DailyChallengeData challenges)
    {
        // The first place set below falls on one of these completed days.
        foreach (var day in (string[])["20250801", "20250802", "20250804"]) challenges.SetCompleteMap(day);
        challenges.SetDc1stMap("20250802");
        challenges.SetBestRank("4");
    }

    private static void ScrollDown()
    {
        // The tab has to be switched first, since the scroll view is looked up inside ProfilePanel
        // two seconds later. Position 0 is the lower end.
        Panels["tab"]();
        ZendaFramework.Timer.S.Post2Scale(_ => UIMgr.S.FindPanel<ProfilePanel>()!.Node.FindBelow("Scroll")!.Get<ScrollView>()!.VerticalPosition = 0, 2);
    }
}
