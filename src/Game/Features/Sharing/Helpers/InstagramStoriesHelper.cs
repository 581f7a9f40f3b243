/*
 * Passes texts and pictures to the base class; stories and feed are sent the same way, and their
 * two names differ only in the log line for a missing picture file.
 */
namespace MainGame;

/// <summary>The platform for pictures.</summary>
public sealed class InstagramStoriesHelper() : ShareHelper<InstagramStoriesHelper>(ShareSystem.SharePlatform.Instagram)
{
    public static void ShareToInstagram(string message, Action<NativeShareResult>? onComplete) => S.ShareText(message, onComplete);

    public static void ShareImageToInstagramStories(string imagePath, string text, Action<NativeShareResult>? onComplete) =>
        S.ShareImage("Stories", imagePath, text, onComplete);

    public static void ShareImageToInstagramFeed(string imagePath, string text, Action<NativeShareResult>? onComplete) =>
        S.ShareImage("Feed", imagePath, text, onComplete);
}
