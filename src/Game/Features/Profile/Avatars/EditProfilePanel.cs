/*
 * Shows pictures and frames in two grids under two tabs and writes a permitted choice straight
 * into the saved GameData. The tap handlers draw nothing themselves: they send RefreshProfile, and
 * this panel's own listener answers with Refresh, which rereads both lists and redraws both grids.
 * OnPanelOpen gives the grids their render actions before the first Refresh fills them. A locked
 * picture leads to ProfileUnlockHeadPanel, a locked frame to the subscription offer.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Lets the player choose his picture, its frame and his name. What he taps he wears at once.</summary>
[UIInfoConfig(nameof(EditProfilePanel))]
public sealed class EditProfilePanel : AbstractPanel
{
    private const int SaveEntry = 4;
    private const float SlideSeconds = 0.15f;
    private const int FramesInRow = 3;
    private const float FramesTop = 460, FrameRow = 340;

    [Bound] private readonly MyButton close = null!, nameBtn = null!;
    [Bound("Sheet/NameBtn/Name")] private readonly MyText userName = null!;
    [Bound] private readonly PlayerHeadItem playerHeadItem = null!;
    [Bound] private readonly Toggle avatarBtn = null!, frameBtn = null!;
    [Bound] private readonly Node sheet = null!, btnBg = null!;
    [Bound("Sheet/Tabs/FrameBtn/RedPoint")] private readonly Node redPoint = null!;
    [Bound] private readonly UGridListView headGo = null!, frameGo = null!;

    private List<int> heads = [];
    private List<int> frames = [];
    private float avatarsHeight;
    private Tween? growth;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private HeadSystem Heads => this.GetSystem<HeadSystem>();

    public void ScrollToTop() => headGo.Jump2Index(0);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Has to be read before ShowTab first changes the height, as the pictures tab returns to
        // this value.
        avatarsHeight = sheet.Height;
        // The tap looks its index up in the list of that moment, not of the drawing. Refresh
        // redraws the cells whenever it replaces the lists, which keeps the picture seen and the
        // id chosen the same.
        headGo.SetCellRenderAction((cell, index) => cell.Get<HeadItem>()!.Init(heads[index], () => HeadItemOnSelect(heads[index])));
        frameGo.SetCellRenderAction((cell, index) => cell.Get<HeadFrameItem>()!.Init(frames[index], () => HeadFrameItemOnSelect(frames[index])));
        Refresh();
        ShowTab(isAvatars: true);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(nameBtn, () => UIMgr.S.OpenPanel<ProfileNamePanel>());
        // Only avatarBtn is listened to; its going off stands for the frames tab.
        avatarBtn.Changed += isAvatars =>
        {
            AudioHelper.PlaySound(1);
            btnBg.KillTweens();
            btnBg.MoveLocalTo((isAvatars ? avatarBtn : frameBtn).Node.LocalPosition, SlideSeconds);
            ShowTab(isAvatars);
        };
        RegisterEvent(EventID.RefreshProfile, (_, _) => Refresh());
        RegisterEvent(EventID.FBLoginSuccess, (_, _) => SendEvent(EventID.RefreshProfile));
    }

    protected override void OnClose() => SendEvent(EventID.RefreshProfile);

    private void Refresh()
    {
        userName.Value = Player.userName ?? "";
        playerHeadItem.SetHeadById(Player.GetHeadId());
        playerHeadItem.SetFrameById(Player.headFrameId);
        // Both lists are replaced before the counts are set, because the render actions index into
        // them.
        heads = Heads.GetHeadIds();
        frames = Heads.GetHeadFrameIds();
        redPoint.Active = this.GetSystem<SubscribeSystem>().IsShowNewAvatarBoardRedDot();
        headGo.SetDataCount(heads.Count);
        frameGo.SetDataCount(frames.Count);
        headGo.ForceRefreshView();
        frameGo.ForceRefreshView();
    }

    private void ShowTab(bool isAvatars)
    {
        headGo.Node.Active = isAvatars;
        frameGo.Node.Active = !isAvatars;
        // Rounds up to whole rows: 7 frames give (7 + 2) / 3 = 3 rows, so 460 + 340 * 3 = 1480.
        var height = isAvatars ? avatarsHeight : FramesTop + FrameRow * ((frames.Count + FramesInRow - 1) / FramesInRow);
        // Without this, a quick second tap would leave two tweens pulling at the height. The new
        // one starts from wherever the old one had got to.
        growth?.Kill();
        growth = Tween.Float(sheet.Height, height, SlideSeconds, now => sheet.Height = now).BindTo(Node);
    }

    private void HeadItemOnSelect(int id)
    {
        if (id == Player.headId) return;
        if (!Heads.IsHeadUnlock(id))
        {
            ProfileUnlockHeadPanel.Open(id);
            return;
        }
        // Without a login the account's picture is not stored; the player is sent to SavePanel
        // instead.
        if (id == GameData.FacebookHead && !OutsideServices.Login.IsLoggedIn)
        {
            SavePanel.Open(SaveEntry);
            return;
        }
        Player.SetHeadId(id);
        SendEvent(EventID.RefreshProfile);
    }

    private void HeadFrameItemOnSelect(int id)
    {
        // The lock is tested before the worn frame, the other way round from the pictures: a
        // subscriber's frame still worn after the subscription has ended brings the offer, where
        // the other order would do nothing.
        if (!Heads.IsFrameUnlock(id))
        {
            OfferSubscription();
            return;
        }
        if (id == Player.headFrameId) return;
        Player.SetHeadFrameId(id);
        // Set before the event, so that the redraw it sets off already finds the new value.
        if (id == HeadSystem.SubscriberFrame) Player.SetClickedVIPFrameRedpoint(true);
        SendEvent(EventID.RefreshProfile);
    }

    private void OfferSubscription()
    {
        var subscribe = I18NMgr.GetCurStr(LanguageDefine.Subscribe_BtnDes2);
        PublicConfirmDialog3Panel.Open(
            subscribe, I18NMgr.GetCurStr(LanguageDefine.Subscribe_FrameDes), subscribe,
            () => this.GetSystem<SubscribeSystem>().TryOpenWeekSubscribePanel(WeekSubscribePanel.FromFrames));
    }
}
