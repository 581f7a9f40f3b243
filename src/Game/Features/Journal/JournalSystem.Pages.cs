/*
 * Answers questions about journals, mostly by handing them to the model, and gathers one journal's
 * state into a JournalProgressInfo. The lists of ids come from the configuration table, so a
 * journal without a row there appears in none of them. Only GetUnlockedJournals and its count
 * depend on the feature being open.
 */
using TableDataConfig;

namespace MainGame;

/// <remarks>What the screens ask about the journals.</remarks>
public sealed partial class JournalSystem
{
    /// <summary>That of the land of the current level; 0 outside of all lands.</summary>
    public int GetCurrentJournalId() => this.GetModel<LandModel>().GetLandId(SaveDataMgr.S.GetData<LevelsData>().GetCurLevel());

    /// <summary>The journals that have a page, in rising order; none while the feature is closed.</summary>
    public List<int> GetUnlockedJournals() => Model.IsUnlock() ? [.. JournalIds.Where(HasPage).Order()] : [];

    public int GetUnlockedJournalCount() => GetUnlockedJournals().Count;

    /// <summary>
    /// Counts over the whole table, also while the feature is closed and whether or not a journal
    /// is unlocked.
    /// </summary>
    public int GetCompletedJournalCount() => JournalIds.Count(Model.IsJournalCompleted);

    public JournalResConfigClass? GetJournalResConfig(int journalId) => Model.GetJournalResConfig(journalId);

    /// <summary>
    /// Layout "1" serves both a journal without a resource row and a row without a layout.
    /// </summary>
    public string GetLayoutTemplate(int journalId) => GetJournalResConfig(journalId)?.layout ?? "1";

    public JournalProgressInfo? GetJournalProgressInfo(int journalId)
    {
        if (Model.GetJournalConfig(journalId) is not { } row) return null;
        var progress = Model.GetJournalProgress(journalId);
        // The photo lists are copies made by the model, so photos taken later do not change this
        // record. The reward cannot be null here, because the row was found above.
        return new(
            journalId, row.name, GetJournalResConfig(journalId)?.source ?? "", progress.isUnlocked, progress.isNewlyUnlocked,
            GetBigPhotoIds(journalId), GetMiddlePhotoIds(journalId), GetSmallPhotoIds(journalId),
            row.BigPhoto, row.MiddlePhoto, row.SmallPhoto, row.TotalCamera,
            Model.GetJournalCompletionPercentage(journalId), Model.IsJournalCompleted(journalId), Model.CanReceiveReward(journalId),
            Model.GetJournalReward(journalId)!);
    }

    /// <summary>
    /// Each id is a key of the table, so no entry is null.
    /// </summary>
    public List<JournalProgressInfo> GetAllJournalProgressInfo() => [.. JournalIds.Order().Select(id => GetJournalProgressInfo(id)!)];

    public bool HasPhoto(int journalId, PhotoType photoType, int index) => Model.HasPhoto(journalId, photoType, index);

    public List<string> GetBigPhotoIds(int journalId) => Model.GetBigPhotoIds(journalId);

    public List<string> GetMiddlePhotoIds(int journalId) => Model.GetMiddlePhotoIds(journalId);

    public List<string> GetSmallPhotoIds(int journalId) => Model.GetSmallPhotoIds(journalId);

    public void MarkJournalAsViewed(int journalId) => Model.MarkJournalAsViewed(journalId);

    public bool IsJournalNewlyUnlocked(int journalId) => Model.IsJournalNewlyUnlocked(journalId);

    public List<int> GetNewUnlockedJournalIds() => Model.GetNewUnlockedJournalIds();

    public bool HasNewUnlockedJournal() => Model.HasNewUnlockedJournals();

    /// <summary>
    /// A single photo is enough for a page, even if the journal was never marked as unlocked.
    /// </summary>
    private bool HasPage(int journalId) => Model.GetJournalProgress(journalId) is var progress && (progress.isUnlocked || progress.GetTotalPhotoCount() > 0);
}
