/*
 * Carries a journal's state to its readers, with counts and sums worked out from the photo lists
 * and the required numbers.
 */
namespace MainGame;

/// <summary>One journal as it stood when somebody asked.</summary>
public sealed record JournalProgressInfo(
    int journalId, string name, string source, bool isUnlocked, bool isNewlyUnlocked,
    List<string> bigPhotoIds, List<string> middlePhotoIds, List<string> smallPhotoIds,
    int bigPhotoRequired, int middlePhotoRequired, int smallPhotoRequired, int totalCameraRequired,
    float completionPercentage, bool isCompleted, bool canClaimReward, List<(int Item, int Count)> rewards)
{
    public int bigPhotoCount => bigPhotoIds.Count;

    public int middlePhotoCount => middlePhotoIds.Count;

    public int smallPhotoCount => smallPhotoIds.Count;

    /// <summary>
    /// Not capped by size: if 1 big and 2 small are required, 2 big and 1 small give 3 of 3, though
    /// isCompleted is false.
    /// </summary>
    public int Taken => bigPhotoCount + middlePhotoCount + smallPhotoCount;

    public int Required => bigPhotoRequired + middlePhotoRequired + smallPhotoRequired;
}
