/*
 * Leads through the pages of the unlocked journals. Opening picks a page, RefreshJournalData
 * reloads the ids and clamps the index, and RefreshPage redraws photos, bar and dots from it. Turn
 * moves the index and lets the old page slide out while RefreshPage builds the new one. The ids
 * and the index decide which journal is shown, while page and slots hold what was built for it, so
 * they have to change together.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The travel journal: a page of photos for each land, and below it the way to its gift. It opens on the first page with a gap.</summary>
[UIInfoConfig(nameof(JournalPanel))]
public sealed partial class JournalPanel : AbstractPanel
{
    private const float TurnSeconds = 0.3f;
    private const float TurnWay = 800;

    [Bound("SafeArea")] private readonly Node content = null!;
    [Bound("SafeArea/Content/Page")] private readonly Node book = null!;
    [Bound("SafeArea/Title/Label")] private readonly MyText txtTitle = null!;
    [Bound("SafeArea/Page/PageTxt/Label")] private readonly MyText pageTxt = null!;
    [Bound] private readonly MyButton btnDetail = null!, pageLeftBtn = null!, pageRightBtn = null!;
    [Bound] private readonly Node pageLeftRedPoint = null!, pageRightRedPoint = null!;
    [Bound("Unlock")] private readonly Node closedNote = null!;
    [Bound("Templates")] private readonly Node templates = null!;

    private readonly List<JournalLandmarksItem> slots = [];
    private List<int> journalIds = [];
    private int pageIndex;
    /// <summary>
    /// The layout copy that holds the current items; null before the first page, during a turn, or
    /// when no template matches the journal.
    /// </summary>
    private Node? page;

    private JournalSystem Journal => this.GetSystem<JournalSystem>();

    private JournalModel Model => this.GetModel<JournalModel>();

    /// <summary>0 while there is no page.</summary>
    private int JournalId => journalIds.ElementAtOrDefault(pageIndex);

    public JournalLandmarksItem? GetFirstMiddleItemRoot() => slots.Find(slot => slot.PhotoType == PhotoType.Middle);

    /// <summary>Takes in the journals that were unlocked since, and shows the page anew.</summary>
    public void RefreshJournalData()
    {
        journalIds = Journal.GetUnlockedJournals();
        // Min comes first: without journals it gives -1, which Max lifts to 0.
        pageIndex = Math.Max(0, Math.Min(pageIndex, journalIds.Count - 1));
        RefreshPage();
    }

    /// <summary>Lays a journal's photos and gaps into the book, in place of what lay there.</summary>
    public void CreateLandmarkItems(int journalId)
    {
        // Turn clears this field beforehand, so a page that is sliding out is spared here and
        // destroyed when its slide ends.
        page?.Destroy();
        slots.Clear();
        txtTitle.Value = Model.GetTitle(journalId);
        page = templates.Find($"tj_layout_model_{Journal.GetLayoutTemplate(journalId)}")?.Copy(book, $"DynamicLayout_{journalId}");
        foreach (var slot in Model.GetSlots(journalId))
        {
            // The place in the layout is only a marker: the item is copied from its own template
            // and takes over size, position and rotation. A photo without a place is logged and
            // skipped, and the others still appear.
            if (page?.Find(slot.Path) is not { } place)
            {
                Log.w($"Journal {journalId} has no place for {slot.Path}.");
                continue;
            }
            var node = templates.Find("LandmarksItem")!.Copy(page, $"{slot.Type}{slot.Index}");
            (node.Size, node.LocalPosition, node.Rotation) = (place.Size, place.LocalPosition, place.Rotation);
            var item = node.Get<JournalLandmarksItem>()!;
            item.Initialize(journalId, slot.Type, slot.Index, (id, _, _) => OnProgress(id));
            slots.Add(item);
        }
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var firstGap = Journal.GetUnlockedJournals().FindIndex(id => !Model.IsJournalCompleted(id));
        // With every page complete the index starts far too high, and RefreshJournalData brings it
        // down to the last page: with 4 journals, to 3.
        pageIndex = firstGap < 0 ? int.MaxValue : firstGap;
        RefreshJournalData();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(pageLeftBtn, () => Turn(-1));
        OnClick(pageRightBtn, () => Turn(1));
        OnClick(box, OnBox);
        OnClick(btnDetail, () => UIMgr.S.OpenPanel<JournalHowToPlayPanel>());
        RegisterEvent<JournalPhotoTaken>(photo => OnProgress(photo.Journal));
        RegisterEvent<JournalCompleted>(full => OnProgress(full.Journal));
        RegisterEvent<ItemNumChange>(change =>
        {
            if (change.Item == ItemId.Camera) UpdateRedDots();
        });
    }

    protected override void OnClose()
    {
        Journal.MarkJournalIconClicked();
        base.OnClose();
    }

    private void RefreshPage()
    {
        content.Active = journalIds.Count > 0;
        closedNote.Active = !content.Active;
        // The Min makes an empty journal read 0/0 instead of 1/0.
        pageTxt.Value = $"{Math.Min(pageIndex + 1, journalIds.Count)}/{journalIds.Count}";
        pageLeftBtn.Node.Active = pageIndex > 0;
        pageRightBtn.Node.Active = pageIndex < journalIds.Count - 1;
        // Without journals JournalId is 0, which names no page to mark or build.
        if (!content.Active) return;
        Journal.MarkJournalAsViewed(JournalId);
        CreateLandmarkItems(JournalId);
        UpdateProgress();
        UpdateRedDots();
    }

    private void UpdateRedDots()
    {
        // The arrows tell only of gifts on the pages before and after; the current page's gift has
        // its own dot on the box.
        pageLeftRedPoint.Active = journalIds.Take(pageIndex).Any(Model.CanReceiveReward);
        pageRightRedPoint.Active = journalIds.Skip(pageIndex + 1).Any(Model.CanReceiveReward);
        // Camera dots are limited to the frontmost incomplete journal, and each item still checks
        // that its photo can be bought.
        var showsDots = JournalId == Journal.GetFrontmostIncompleteJournalId() && Journal.CanShowCameraReddot();
        slots.ForEach(slot => slot.UpdateRedDot(showsDots));
    }

    private void Turn(int direction)
    {
        if (pageIndex + direction < 0 || pageIndex + direction >= journalIds.Count) return;
        if (page != null) SlideOut(page, direction);
        // Hands the old page over to its slide; RefreshPage would otherwise destroy it at once.
        page = null;
        pageIndex += direction;
        RefreshPage();
        if (page != null) SlideIn(page, direction);
    }

    private static void SlideOut(Node old, int direction)
    {
        var group = old.Get<Group>()!;
        // The old page stays for 0.3 seconds, during which its buttons must not take taps.
        group.Interactable = false;
        group.FadeTo(0, 0.25f).SetEase(Ease.InQuad);
        old.MoveLocalXTo(-direction * TurnWay, TurnSeconds).SetEase(Ease.OutCubic).OnComplete(old.Destroy);
    }

    private void SlideIn(Node next, int direction)
    {
        // Turning forward, the new page starts at X 800 and moves to 0 while the old one leaves
        // towards -800; turning back mirrors this.
        var group = next.Get<Group>()!;
        (group.Alpha, next.LocalPosition) = (0.7f, next.LocalPosition with { X = direction * TurnWay });
        group.FadeTo(1, TurnSeconds).SetEase(Ease.OutQuad);
        next.MoveLocalXTo(0, TurnSeconds).SetEase(Ease.OutCubic);
        // The arrows rest until the slide is over, so a second turn can't begin halfway through.
        pageLeftBtn.Interactable = pageRightBtn.Interactable = false;
        TweenHelper.Delay(TurnSeconds, () => pageLeftBtn.Interactable = pageRightBtn.Interactable = true, Node);
    }
}
