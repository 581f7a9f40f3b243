/*
 * Keeps the photo count and the gift box in step with the journal on show. Photo events and the
 * items' callbacks reach OnProgress, which redraws only when they concern the current page. A tap
 * on the box either previews the rewards or claims them and opens the box panel, whose callback
 * then shows them.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The bar that counts the page's photos, and the gift at its end.</remarks>
public sealed partial class JournalPanel
{
    [Bound("SafeArea/TransReward/Slider")] private readonly ProgressBar slider = null!;
    [Bound("SafeArea/TransReward/Slider/Label")] private readonly MyText sliderTxt = null!;
    [Bound("SafeArea/TransReward/Ef_BoxOpen")] private readonly Node boxShine = null!;
    [Bound("SafeArea/TransReward/Box")] private readonly MyButton box = null!;
    [Bound("SafeArea/TransReward/Box/Icon")] private readonly Image boxIcon = null!;
    [Bound] private readonly Node boxRedPoint = null!;

    [field: Bound("SafeArea/TransReward")] public Node TransReward { get; } = null!;

    /// <summary>Gives a full page's reward and shows it, without the box that opens.</summary>
    public void ClaimJournalReward(int journalId)
    {
        if (Journal.ClaimJournalReward(journalId)) ShowReward(journalId);
    }

    private void OnProgress(int journalId)
    {
        if (journalId == JournalId) UpdateProgress();
    }

    private void UpdateProgress()
    {
        if (Journal.GetJournalProgressInfo(JournalId) is not { } info) return;
        // 3 of 8 photos fill 0.375 of the bar; a page that requires none leaves it empty instead
        // of dividing by zero.
        slider.Value = info.Required > 0 ? (float)info.Taken / info.Required : 0;
        sliderTxt.Value = $"{info.Taken}/{info.Required}";
        box.Interactable = !Model.HasReceivedReward(JournalId);
        boxIcon.SpriteName = box.Interactable ? "journal_reward_box_close" : "journal_reward_box_open";
        SetBoxCalling(info.canClaimReward);
    }

    private void SetBoxCalling(bool isCalling)
    {
        boxShine.Active = boxRedPoint.Active = isCalling;
        // The shake loops without end, so it is stopped and the icon put back before a new one may
        // start; otherwise repeated updates would pile up shakes.
        boxIcon.Node.KillTweens();
        boxIcon.Node.LocalPosition = default;
        if (isCalling) boxIcon.Node.ShakePosition(new(5, 0), 2, vibrations: 20).SetLoops(-1);
    }

    private void OnBox()
    {
        // JournalId follows the page index, so the id is kept for the callback that runs later,
        // when the box is open.
        var journalId = JournalId;
        if (Model.HasReceivedReward(journalId) || Model.GetJournalReward(journalId) is not { Count: > 0 } rewards) return;
        if (!Model.CanReceiveReward(journalId))
        {
            RewardTipPanel.Open(box.Node.Position, rewards);
            return;
        }
        Journal.ClaimJournalReward(journalId);
        SetBoxCalling(false);
        UIMgr.S.OpenPanel<JournalBoxPanel>(panel => ((JournalBoxPanel)panel).boxOpenCallback = () => ShowReward(journalId));
    }

    private void ShowReward(int journalId)
    {
        RewardPanel.Open(Model.GetJournalReward(journalId)!, close: null);
        // The panel may be gone by the time the box has opened, and then nothing is left to
        // redraw.
        if (!IsAlive) return;
        UpdateProgress();
        UpdateRedDots();
    }
}
