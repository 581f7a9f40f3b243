using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The travel journals, one for each of the first lands: what each holds and costs, and how far the player is with it.</summary>
public sealed class JournalModel : IModel
{
    public const string GuideName = "guide_journal";

    private static JournalData Record => SaveDataMgr.S.GetData<JournalData>();

    /// <summary>The last level without the journal.</summary>
    public int GetUnlockLevel() => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel(GuideName);

    public bool IsUnlock() => GetUnlockLevel() < SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() && Switches.IsTravelJournal;

    public IReadOnlyDictionary<int, JournalConfigClass> GetAllJournalConfigs() => TableMgr.S.tableCfg.GetDataConfig<JournalConfig>().data;

    public JournalConfigClass? GetJournalConfig(int journalId) => GetAllJournalConfigs().GetValueOrDefault(journalId);

    public JournalResConfigClass? GetJournalResConfig(int journalId) => TableMgr.S.tableCfg.GetDataConfig<JournalResConfig>().Get(journalId);

    /// <summary>That of its land, in the player's language. The name in the table is for reports.</summary>
    public string GetTitle(int journalId) => GetJournalConfig(journalId) == null ? "" : this.GetSystem<LandSystem>().GetTitleByLandId(journalId);

    /// <summary>The places for photos on a journal's page, the big ones first.</summary>
    public IEnumerable<PhotoSlot> GetSlots(int journalId) =>
        GetJournalConfig(journalId) is { } row
            ? Enum.GetValues<PhotoType>().SelectMany(type => Enumerable.Range(1, row.GetCount(type)).Select(index => new PhotoSlot(type, index)))
            : [];

    /// <summary>What all photos of a journal cost.</summary>
    public int GetRequiredCameraCount(int journalId) => GetJournalConfig(journalId)?.TotalCamera ?? 0;

    /// <summary>What a full page gives; null when there is no such journal.</summary>
    public List<(int Item, int Count)>? GetJournalReward(int journalId) =>
        GetJournalConfig(journalId) is { } row
            ? [.. new[] { row.reward1, row.reward2 }.Where(pair => pair.Length >= 2).Select(pair => (pair[0], pair[1]))]
            : null;

    public JournalProgressData GetJournalProgress(int journalId) => Record.GetJournalProgress(journalId);

    public void SetJournalProgress(int journalId, JournalProgressData progressData) => Record.SetJournalProgress(journalId, progressData);

    public void UnlockJournal(int journalId)
    {
        var progress = GetJournalProgress(journalId);
        if (progress.isUnlocked) return;
        (progress.isUnlocked, progress.unlockTime) = (true, DateHelper.GetNow());
        SetJournalProgress(journalId, progress);
    }

    public bool AddPhotoById(int journalId, PhotoType photoType, int index) => Record.AddPhotoById(journalId, photoType, index);

    public bool HasPhoto(int journalId, PhotoType photoType, int index) => Record.HasPhoto(journalId, photoType, index);

    public List<string> GetBigPhotoIds(int journalId) => [.. GetJournalProgress(journalId).bigPhotoIds];

    public List<string> GetMiddlePhotoIds(int journalId) => [.. GetJournalProgress(journalId).middlePhotoIds];

    public List<string> GetSmallPhotoIds(int journalId) => [.. GetJournalProgress(journalId).smallPhotoIds];

    public bool IsJournalCompleted(int journalId) => GetJournalConfig(journalId) is { } row && CountFilled(row) == row.GetCount();

    /// <summary>From 0 to 1.</summary>
    public float GetJournalCompletionPercentage(int journalId) =>
        GetJournalConfig(journalId) is { } row && row.GetCount() > 0 ? (float)CountFilled(row) / row.GetCount() : 0;

    public bool HasReceivedReward(int journalId) => Record.HasReceivedReward(journalId);

    public void SetRewardReceived(int journalId) => Record.SetRewardReceived(journalId);

    public bool CanReceiveReward(int journalId) => IsJournalCompleted(journalId) && !HasReceivedReward(journalId);

    public void SetJournalNewlyUnlocked(int journalId, bool isNewlyUnlocked) => Record.SetJournalNewlyUnlocked(journalId, isNewlyUnlocked);

    public void MarkJournalAsViewed(int journalId) => Record.MarkJournalAsViewed(journalId);

    public bool IsJournalNewlyUnlocked(int journalId) => Record.IsJournalNewlyUnlocked(journalId);

    public List<int> GetNewUnlockedJournalIds() => Record.GetNewUnlockedJournalIds();

    public bool HasNewUnlockedJournals() => GetNewUnlockedJournalIds().Count > 0;

    public void SetJournalIconClicked(bool clicked) => Record.SetJournalIconClicked(clicked);

    public bool HasClickedJournalIcon() => Record.HasClickedJournalIcon();

    /// <summary>Spare photos of one size do not make up for those of another.</summary>
    private int CountFilled(JournalConfigClass row) =>
        Enum.GetValues<PhotoType>().Sum(type => Math.Min(GetJournalProgress(row.id).GetPhotoIds(type)!.Count, row.GetCount(type)));
}
