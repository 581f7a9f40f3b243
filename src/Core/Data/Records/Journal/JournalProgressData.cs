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

    public bool AddBigPhoto(string photoId) => AddPhoto(PhotoType.Big, photoId);

    public bool AddMiddlePhoto(string photoId) => AddPhoto(PhotoType.Middle, photoId);

    public bool AddSmallPhoto(string photoId) => AddPhoto(PhotoType.Small, photoId);

    public bool HasBigPhoto(string photoId) => bigPhotoIds.Contains(photoId);

    public bool HasMiddlePhoto(string photoId) => middlePhotoIds.Contains(photoId);

    public bool HasSmallPhoto(string photoId) => smallPhotoIds.Contains(photoId);

    public bool RemoveBigPhoto(string photoId) => bigPhotoIds.Remove(photoId);

    public bool RemoveMiddlePhoto(string photoId) => middlePhotoIds.Remove(photoId);

    public bool RemoveSmallPhoto(string photoId) => smallPhotoIds.Remove(photoId);

    /// <summary>False when the photo is there already, or its size does not exist.</summary>
    public bool AddPhoto(PhotoType size, string photoId)
    {
        if (GetPhotoIds(size) is not { } photos || photos.Contains(photoId)) return false;
        photos.Add(photoId);
        return true;
    }

    /// <summary>The photos of a size, or null for a size that does not exist.</summary>
    public List<string>? GetPhotoIds(PhotoType size) => size switch
    {
        PhotoType.Big => bigPhotoIds,
        PhotoType.Middle => middlePhotoIds,
        PhotoType.Small => smallPhotoIds,
        _ => null,
    };
}
