namespace MainGame;

/// <remarks>A dot for a photo that can be afforded rests from a visit to the journal until more cameras come. One for a reward stays.</remarks>
public sealed partial class JournalSystem
{
    public void MarkJournalIconClicked() => Model.SetJournalIconClicked(true);

    public void ResetJournalIconClickedStatus() => Model.SetJournalIconClicked(false);

    public bool HasClaimableRewards() => JournalIds.Any(Model.CanReceiveReward);

    /// <summary>-1 when all pages are full.</summary>
    public int GetFrontmostIncompleteJournalId() => GetUnlockedJournals().FirstOrDefault(id => !Model.IsJournalCompleted(id), -1);

    public bool HasCamerasForPhotoInFrontmostIncompleteJournal()
    {
        var id = GetFrontmostIncompleteJournalId();
        return Model.GetSlots(id).Any(slot => !HasPhoto(id, slot.Type, slot.Index) && HasEnoughCameras(GetRequiredCameraCount(id, slot.Type)));
    }

    public bool CanShowCameraReddot() => Model.IsUnlock() && !Model.HasClickedJournalIcon() && HasCamerasForPhotoInFrontmostIncompleteJournal();

    public bool CanShowGiftBoxReddot() => Model.IsUnlock() && HasClaimableRewards();

    public bool CanShowPageNavigationReddot() => CanShowGiftBoxReddot();

    public bool CanShowJournalReddot() => CanShowGiftBoxReddot() || CanShowCameraReddot();
}
