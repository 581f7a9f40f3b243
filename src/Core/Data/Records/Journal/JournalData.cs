/*
 * Keeps the player's travel journals by id, with two flags that concern no single journal. Nearly
 * every question or change goes through GetJournalProgress, so even asking about an unknown id
 * adds an empty journal. Photos are passed in as size and index, turned into an id by GetPhotoId
 * and kept in the journal's list for that size. Changes are reported through Changed, since
 * JournalProgressData reports none itself.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The travel journals, one for each land.</summary>
public sealed class JournalData : IDataClass
{
    public Dictionary<int, JournalProgressData> journalProgressDic { get; set; } = [];

    public bool hasClickedJournalIcon { get; set; }

    public bool isParticipatingInCompensation { get; set; }

    /// <summary>A journal; an empty one joins the record when there is none.</summary>
    public JournalProgressData GetJournalProgress(int journalId)
    {
        if (journalProgressDic.TryGetValue(journalId, out var journal)) return journal;
        return journalProgressDic[journalId] = Changed(new JournalProgressData());
    }

    /// <summary>
    /// Replaces the whole journal and keeps the given object itself, so later changes to that
    /// object show up here too.
    /// </summary>
    public void SetJournalProgress(int journalId, JournalProgressData journal) => journalProgressDic[journalId] = Changed(journal);

    /// <summary>False when the photo was taken before, or its size does not exist.</summary>
    public bool AddPhotoById(int journalId, PhotoType size, int index) =>
        GetJournalProgress(journalId).AddPhoto(size, GetPhotoId(size, index)) && Changed(true);

    /// <summary>
    /// A size that does not exist has no list, so the null ends as false.
    /// </summary>
    public bool HasPhoto(int journalId, PhotoType size, int index) =>
        GetJournalProgress(journalId).GetPhotoIds(size)?.Contains(GetPhotoId(size, index)) ?? false;

    /// <summary>Never: the record does not know how many photos a page takes. The journal's model does.</summary>
    public bool IsJournalCompleted(int journalId)
    {
        // The result is dropped, but the call still adds an empty journal for an unknown id.
        GetJournalProgress(journalId);
        return false;
    }

    public bool HasReceivedReward(int journalId) => GetJournalProgress(journalId).isRewardReceived;

    public void SetRewardReceived(int journalId)
    {
        var journal = GetJournalProgress(journalId);
        // A second call changes and reports nothing.
        if (!journal.isRewardReceived) journal.isRewardReceived = Changed(true);
    }

    public void SetJournalNewlyUnlocked(int journalId, bool isNew)
    {
        var journal = GetJournalProgress(journalId);
        if (journal.isNewlyUnlocked != isNew) journal.isNewlyUnlocked = Changed(isNew);
    }

    public void MarkJournalAsViewed(int journalId) => SetJournalNewlyUnlocked(journalId, false);

    public bool IsJournalNewlyUnlocked(int journalId) => GetJournalProgress(journalId).isNewlyUnlocked;

    public List<int> GetNewUnlockedJournalIds() =>
        [.. journalProgressDic.Where(entry => entry.Value.isNewlyUnlocked).Select(entry => entry.Key)];

    /// <summary>
    /// Goes through a separate list of ids that are all in the record, so no journal is added, and
    /// nothing is reported when none is new.
    /// </summary>
    public void ClearAllNewUnlockedJournals() => GetNewUnlockedJournalIds().ForEach(MarkJournalAsViewed);

    public void SetJournalIconClicked(bool isClicked)
    {
        if (hasClickedJournalIcon != isClicked) hasClickedJournalIcon = Changed(isClicked);
    }

    public bool HasClickedJournalIcon() => hasClickedJournalIcon;

    public void SetIsParticipatingInCompensation(bool takesPart) => isParticipatingInCompensation = Changed(takesPart);

    /// <summary>
    /// Big and 3 give "big_3". The enum's names are part of the kept ids: renaming a size would
    /// leave its earlier photos unfound.
    /// </summary>
    public static string GetPhotoId(PhotoType size, int index) => $"{size.ToString().ToLowerInvariant()}_{index}";
}
