/*
 * Shows one ProfileDisplayData: either the card handed to Open or a fresh one of the local player.
 * Opening stores it in data, and the Refresh methods then write it to the screen piece by piece.
 * IsMine decides what can be edited, how the id is shown and whether the Facebook part appears.
 * While the panel is open, events bring it up to date: RefreshProfile rebuilds the player's own
 * card, and FBLoginSuccess redraws the head and the login state.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What a player has reached. Opened without arguments it is the player's own card, the only one that can be edited.</summary>
[UIInfoConfig(nameof(ProfilePanel))]
public sealed class ProfilePanel : AbstractPanel
{
    private const int Tab = 1;
    private const int SaveEntry = 3;
    /// <summary>
    /// At level 25 the perfect button still explains itself with the first text, from 26 on with
    /// the second.
    /// </summary>
    private const int LastLevelWithoutGoals = 25;
    /// <summary>
    /// Serves both as the delay before counting and as its length.
    /// </summary>
    private const float CountSeconds = 0.5f;

    [Bound] private readonly Node top = null!;
    [Bound] private readonly PlayerHeadItem playerHeadItem = null!;
    [Bound] private readonly MyButton closeBtn = null!, iconBtn = null!, nameBtn = null!, perfectBtn = null!, fbBtn = null!;
    [Bound("SafeArea/Scroll/Content")] private readonly VerticalGroup content = null!;
    [Bound("SafeArea/Scroll/Content/Head/NameBtn/Name")] private readonly MyText userName = null!;
    [Bound] private readonly Node pencil = null!, dailyChallengeState = null!, dc1stRoot = null!, fbState = null!, fbReward = null!, fbIcon = null!;
    [Bound] private readonly MyText levelText = null!, id = null!, perfectText = null!;
    [Bound] private readonly MyText bookUnlockNum = null!, bookFinishedNum = null!, landsNum = null!;
    [Bound] private readonly MyText dcCompletedTxt = null!, dcBestRankTxt = null!, dc1stTxt = null!;
    [Bound("SafeArea/Scroll/Content/FbState/FbBtn/FbReward/Content/Label")] private readonly MyText fbRewardNum = null!;
    [Bound("SafeArea/Scroll/Content/DailyChallengeState/Cells/Best/Icon")] private readonly Image dcBestRankImg = null!;
    [Bound] private readonly TotalWordProFile totalWordProFile = null!;

    private ProfileDisplayData data = new();

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    /// <summary>
    /// Compares ids, not the way of opening, so the player's own card passed to Open can be edited
    /// as well.
    /// </summary>
    private bool IsMine => data.userid == Player.uid;

    /// <param name="player">Another player's card.</param>
    public static void Open(ProfileDisplayData player) => UIMgr.S.OpenPanel<ProfilePanel>(player);

    /// <summary>The player's own card as a tab of the home screen.</summary>
    public static void OpenAsTab(AbstractPanel home, Action<AbstractPanel> whenOpen) => home.OpenDependPanel<ProfilePanel>(whenOpen, null, Tab);

    /// <summary>Whether the figures of the daily challenge show. The player's own level decides, also on another's card.</summary>
    public static bool IsUnlock() => Level >= DailyChallengeSystem.UnlockLevel;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Has to come first, as everything below reads data. OpenAsTab passes null in this place,
        // which leads to the local card.
        data = ListHelper.TryGet<ProfileDisplayData>(args, 0) ?? this.GetSystem<ProfileSystem>().GetLocalProfileDisplayData();
        // The tab mark is the second argument; when it is missing, the 0 keeps the normal layout.
        if (ListHelper.TryGet(args, 1, 0) == Tab) LeaveRoomForTabs();
        RefreshProfile(isAnim: true);
        RefreshGeneral();
        RefreshDailyChallenge();
        RefreshFB();
        // Not awaited: the bars grow one after another while the rest of the card is already
        // usable.
        totalWordProFile.Refresh(data.wordStatisticalDic).Forget();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, () => CloseSelfPanel("Close", 0));
        OnClick(iconBtn, OnIconBtn);
        playerHeadItem.AddListener(OnIconBtn);
        OnClick(nameBtn, OnNameBtn);
        OnClick(perfectBtn, OnPerfectBtn);
        OnClick(fbBtn, () => SavePanel.Open(SaveEntry));
        RegisterEvent(EventID.RefreshProfile, (_, _) => Reload());
        RegisterEvent(EventID.FBLoginSuccess, (_, _) =>
        {
            RefreshProfile(isAnim: false);
            RefreshFB();
        });
    }

    private void LeaveRoomForTabs()
    {
        top.Active = false;
        // Changes only top and bottom; the side paddings stay as they were.
        content.Padding = content.Padding with { Top = 40, Bottom = 320 };
    }

    /// <summary>Another player's card stays as it came.</summary>
    private void Reload()
    {
        // data is a snapshot, so a new name or picture would not show without building it again.
        if (IsMine) data = this.GetSystem<ProfileSystem>().GetLocalProfileDisplayData();
        RefreshProfile(isAnim: false);
    }

    private void RefreshProfile(bool isAnim)
    {
        levelText.Value = $"{data.level}";
        // The owner sees the full id, others a masked one. MaskMiddleThree leaves anything that is
        // not nine digits unchanged, so the empty text for a missing id passes through.
        id.Value = IsMine ? data.userid! : ProfileHelper.MaskMiddleThree(data.userid ?? "");
        Show(perfectText, data.perfectPassNum, isAnim);
        userName.Value = data.name ?? "";
        // With the Facebook head the address of the picture takes the place of the id, or an empty
        // text if there is none. With any other head the id itself is used, and a missing id
        // becomes -1, the value for no picture chosen.
        var head = (data.avatarId == $"{GameData.FacebookHead}" ? data.avatarUrl ?? "" : data.avatarId) ?? "-1";
        if (IsMine) playerHeadItem.SetHeadById(head);
        else playerHeadItem.SetOthersHead(head);
        playerHeadItem.SetFrameById(data.avatarFrameId);
        playerHeadItem.SetRedPoint(IsMine && this.GetSystem<SubscribeSystem>().IsShowNewAvatarBoardRedDot());
        iconBtn.Node.Active = pencil.Active = IsMine;
    }

    private void RefreshGeneral()
    {
        Show(bookUnlockNum, data.bookUnlockNum, isAnim: true);
        Show(bookFinishedNum, data.bookFinishedNum, isAnim: true);
        Show(landsNum, data.landsNum, isAnim: true);
    }

    private void RefreshDailyChallenge()
    {
        // Only hides the block; its figures are filled in all the same.
        dailyChallengeState.Active = IsUnlock();
        Show(dcCompletedTxt, data.dcCompleteNum, isAnim: true);
        Show(dc1stTxt, data.dc1stNum, isAnim: true);
        dc1stRoot.Active = data.dc1stNum > 0;
        var best = BestRank.GetBestRank(data.dcBestRank);
        // The medal's name ends in the place, so place 2 gives PP_imgrank2; everything below the
        // top three shares the trophy.
        dcBestRankImg.SpriteName = best.IsTopThree ? "PP_imgrank" + best.Text : "trophy";
        // BestRank breaks the line after Top, but this label shows it in one: Top 55%.
        dcBestRankTxt.Value = best.Text.Replace('\n', ' ');
        dcBestRankTxt.Color = best.Color;
    }

    private void RefreshFB()
    {
        // The login offer and the Facebook icon exclude each other, and neither appears on another
        // player's card.
        fbState.Active = IsMine && !OutsideServices.Login.IsLoggedIn;
        fbIcon.Active = IsMine && OutsideServices.Login.IsLoggedIn;
        // Reads the local player's flag even on another's card, which does no harm because the
        // reward sits inside fbState, hidden there.
        fbReward.Active = !Player.claimedFbReward;
        fbRewardNum.Value = "+" + Figures.Write(FaceBookSystem.RewardCoins);
    }

    private void OnIconBtn()
    {
        if (IsMine) UIMgr.S.OpenPanel<EditProfilePanel>();
    }

    private void OnNameBtn()
    {
        if (IsMine) UIMgr.S.OpenPanel<ProfileNamePanel>();
    }

    private void OnPerfectBtn()
    {
        // Level is the local player's, also when the card belongs to someone else.
        var words = Level <= LastLevelWithoutGoals ? LanguageDefine.profile_perfect_pass_toast1 : LanguageDefine.profile_perfect_pass_toast2;
        GameTipPanel.Open(perfectBtn.Node.Position, I18NMgr.GetCurStr(words), distance: perfectBtn.Node.Height / 2);
    }

    private static void Show(MyText text, int value, bool isAnim)
    {
        // An animated number has to start at 0 here, since the tween writes nothing during its
        // delay. A value of 40 stays at 0 for half a second and reaches 40 after one second.
        // Without animation the final value appears at once, so a refresh does not count up again.
        text.Value = Figures.Write(isAnim ? 0 : value);
        if (isAnim) Tween.Int(0, value, CountSeconds, now => text.Value = Figures.Write(now)).SetDelay(CountSeconds).BindTo(text.Node);
    }
}
