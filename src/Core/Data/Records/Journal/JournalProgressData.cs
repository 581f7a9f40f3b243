namespace MainGame;

/// <summary>One travel journal: the photos taken for it, by size. A photo's id is its size and index, as in "small_3".</summary>
public sealed class JournalProgressData
{
    public List<string> bigPhotoIds { get; set; } = [];

    public List<string> middlePhotoIds { get; set; } = [];

    public List<string> smallPhotoIds { get; set; } = [];

    public DateTime unlockTime { get; set; }

    public bool isUnlocked { get; set; }

    public bool isRewardReceived { get; set; }

    /// <summary>Unlocked and not looked at yet.</summary>
    public bool isNewlyUnlocked { get; set; }

    public int bigPhotoCount => bigPhotoIds.Count;

    public int middlePhotoCount => middlePhotoIds.Count;

    public int smallPhotoCount => smallPhotoIds.Count;

    public int GetTotalPhotoCount() => bigPhotoCount + middlePhotoCount + smallPhotoCount;

    /// <summary>The photos of a size, or null for a size that does not exist.</summary>
    public List<string>? GetPhotoIds(PhotoType size) => size switch
    {
        PhotoType.Big => bigPhotoIds,
        PhotoType.Middle => middlePhotoIds,
        PhotoType.Small => smallPhotoIds,
        _ => null,
    };
}
