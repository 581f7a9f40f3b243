/*
 * Runs one photo place on a journal page. Initialize fixes the journal and the slot, RefreshData
 * then loads the config row and the source name, and RefreshUI, the price and the popups read from
 * those. A tap on the buy button either shakes it with a tip or has JournalSystem take the photo.
 * After a successful take the callback given to Initialize runs first, then the unlock animation.
 * A tap on the taken photo opens the preview.
 */
using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>One place on a page: a price while it is empty, then the photo.</summary>
public sealed class JournalLandmarksItem : MyBehaviour
{
    private const int FlyingCoins = 500;

    [Bound("Lock")] private readonly Node empty = null!;
    [Bound("Lock/BuyBtn/Content/Label")] private readonly MyText cost = null!;
    [Bound("Lock/BuyBtn/RedPoint")] private readonly Node redPoint = null!;
    [Bound("Unlock")] private readonly MyButton taken = null!;
    [Bound("Unlock/Picture")] private readonly JournalPhoto picture = null!;
    [Bound("Unlock/Flash")] private readonly Shape flash = null!;
    [Bound("Unlock/Tape")] private readonly Node tape = null!;
    [Bound("Ef_Unlock")] private readonly Node sparks = null!;

    private int journalId;
    private PhotoSlot slot;
    private Action<int, PhotoType, int>? onPhotoUnlocked;
    private JournalConfigClass row = null!;
    private string source = "";

    [field: Bound("Lock/BuyBtn")] public MyButton BuyBtn { get; } = null!;

    public PhotoType PhotoType => slot.Type;

    /// <summary>
    /// False once the photo is taken, which also puts out the red dot on the buy button.
    /// </summary>
    public bool CanBuy => !IsPhotoUnlocked() && Journal.HasEnoughCameras(Price);

    private JournalSystem Journal => this.GetSystem<JournalSystem>();

    private int Price => row.GetPrice(slot.Type);

    /// <summary>What both popups are told of the photo.</summary>
    private JournalPhotoPopup.Subject Shown => new(
        picture.Photo, this.GetModel<JournalModel>().GetTitle(journalId), I18NMgr.GetCurStr(slot.GetDescriptionKey(source)),
        slot.Type == PhotoType.Big ? 1 : JournalPhotoPopup.SmallScale);

    public void Initialize(int journal, PhotoType photoType, int photoIndex, Action<int, PhotoType, int>? onPhotoUnlockedCallback)
    {
        (journalId, slot, onPhotoUnlocked) = (journal, new(photoType, photoIndex), onPhotoUnlockedCallback);
        // Must come before RefreshUI, which needs the row for the price and the source for the
        // picture's name.
        RefreshData();
        RefreshUI();
    }

    public bool IsPhotoUnlocked() => Journal.HasPhoto(journalId, slot.Type, slot.Index);

    public void RefreshData()
    {
        // The journal id must have both a config row and progress info, as neither result is
        // checked for null.
        row = this.GetModel<JournalModel>().GetJournalConfig(journalId)!;
        source = Journal.GetJournalProgressInfo(journalId)!.source;
    }

    public void RefreshUI()
    {
        taken.Node.Active = IsPhotoUnlocked();
        empty.Active = !taken.Node.Active;
        picture.Photo = slot.GetPictureName(source);
        cost.Value = Figures.Write(Price);
        // A redraw clears the dot, because only the panel knows whether this page may show dots;
        // it calls UpdateRedDot again afterwards.
        UpdateRedDot(false);
    }

    public void UpdateRedDot(bool shouldShowCameraRedDots) => redPoint.Active = shouldShowCameraRedDots && CanBuy;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        BuyBtn.Clicked += OnUnlockButtonClicked;
        taken.Clicked += OnUnlockedItemClicked;
    }

    private void OnUnlockButtonClicked()
    {
        if (IsPhotoUnlocked()) return;
        if (!CanBuy)
        {
            ReportClick();
            ShowTip(I18NMgr.GetCurStr(LanguageDefine.not_enough_camera_toast));
            // Ends a shake that is still running at its final position, so that quick taps don't
            // start the next one from a shifted button.
            BuyBtn.Node.KillTweens(complete: true);
            BuyBtn.Node.ShakePosition(new(10, 0), 0.5f);
        }
        else if (Journal.TakePhotoById(journalId, slot.Type, slot.Index))
        {
            onPhotoUnlocked?.Invoke(journalId, slot.Type, slot.Index);
            // A small photo animates at once; a larger one first fills the popup, and the
            // animation runs when that closes.
            if (slot.Type == PhotoType.Small) PlayUnlockAnimation();
            else JournalUnlockPhotoPanel.Open(Shown, PlayUnlockAnimation);
        }
        else ShowTip("Unlock failed, please try again");
    }

    private void OnUnlockedItemClicked()
    {
        ReportClick();
        JournalPhotoPreviewPanel.Open(Shown);
    }

    /// <summary>The photo and its coins are the player's already; this only shows them.</summary>
    private void PlayUnlockAnimation()
    {
        // The popup can close after this item was destroyed with its page, and then there is
        // nothing to animate.
        if (!IsAlive) return;
        RefreshUI();
        new ItemFly(ItemId.Coin, FlyingCoins, Node.Position).Send();
        AudioHelper.PlaySoundByName("get_theme_bonus_sound");
        Flourish.Sparkle(sparks);
        (taken.Node.Scale, tape.Scale, flash.Alpha) = (Vector2.Zero, Vector2.Zero, 1);
        Node.MoveToFront();
        // The photo grows to full size by 0.5 seconds, swells to 1.2 and settles at 1.1 seconds.
        // Meanwhile the flash fades between 0.2 and 0.5, and the tape pops on at 0.5.
        new Sequence()
            .Append(taken.Node.ScaleTo(1, 0.5f).SetEase(Ease.OutBack))
            .Append(taken.Node.ScaleTo(1.2f, 0.3f))
            .Append(taken.Node.ScaleTo(1, 0.3f))
            .Insert(0.2f, flash.FadeTo(0, 0.3f))
            .Insert(0.5f, tape.ScaleTo(1, 0.15f).SetEase(Ease.OutBack))
            .BindTo(Node);
    }

    private void ShowTip(string text) => GameTipPanel.Open(BuyBtn.Node.Position, text, distance: BuyBtn.Node.Height / 2);

    private void ReportClick()
    {
        var report = row.Describe(slot);
        // 0 from the buy button, which reports only while the photo is not taken, and 1 from the
        // taken photo.
        report["lock_state"] = IsPhotoUnlocked() ? 1 : 0;
        EventReportMgr.Report(GameReportEvents.journal_photo_click, report);
    }
}
