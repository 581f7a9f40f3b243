/*
 * Sends words, links and pictures through the helpers of the two platforms. Every way ends up in
 * Share, which raises InSharing, starts the helper and translates its answer; End then lowers
 * InSharing and tells the caller. Screenshots first go through Write, which saves them as a file
 * whose path is handed to the matching image method. Problems on the way go to Fail, which logs
 * them and ends the share as Failed.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The ways to share. None throws: every one ends in its callback, exactly once.</remarks>
public sealed partial class ShareSystem
{
    private const string PhotoHashtag = "#Cardwise";

    /// <summary>
    /// Adds the platform to the answer, so that one handler such as SharePanel.HandleShareResult
    /// can serve both.
    /// </summary>
    public bool ExecuteFacebookShare(string quote, string hashtag, Action<SharePlatform, ShareResult>? callback) =>
        ShareToFb(quote, hashtag, result => callback?.Invoke(SharePlatform.Facebook, result));

    public bool ExecuteInstagramShare(string message, Action<SharePlatform, ShareResult>? callback) =>
        ShareToInstagram(message, result => callback?.Invoke(SharePlatform.Instagram, result));

    /// <summary>True says only that the share has begun.</summary>
    public bool ShareToFb(string quote, string hashtag, Action<ShareResult>? callback) =>
        Share("Facebook Share", done => FacebookShareHelper.ShareLinkToFacebook(GetShareLink(), quote, hashtag, done), callback);

    /// <inheritdoc cref="ShareToFb"/>
    public bool ShareToInstagram(string message, Action<ShareResult>? callback) =>
        Share("Instagram Share", done => InstagramStoriesHelper.ShareToInstagram(message, done), callback);

    /// <summary>This platform takes no words with a picture, only a hashtag.</summary>
    public void SharePhotoToFacebook(string imagePath, Action<ShareResult>? callback) =>
        Share("Facebook Photo Share", done => FacebookShareHelper.SharePhotoToFacebook(imagePath, PhotoHashtag, done), callback);

    public void ShareImageToInstagramStories(string imagePath, string text, Action<ShareResult>? callback) =>
        Share("Instagram Stories Share", done => InstagramStoriesHelper.ShareImageToInstagramStories(imagePath, text, done), callback);

    public void ShareImageToInstagramFeed(string imagePath, string text, Action<ShareResult>? callback) =>
        Share("Instagram Feed Share", done => InstagramStoriesHelper.ShareImageToInstagramFeed(imagePath, text, done), callback);

    public void ShareScreenshotToFacebook(Sprite? screenshot, Action<ShareResult>? callback)
    {
        // When Write gives null it has already told the callback, so nothing more may be called
        // here.
        if (Write(nameof(ShareScreenshotToFacebook), screenshot, "facebook_share_{0:yyyyMMdd_HHmmss}.png", callback) is { } path)
            SharePhotoToFacebook(path, callback);
    }

    public void ShareScreenshotToInstagramStories(Sprite? screenshot, string text, Action<ShareResult>? callback)
    {
        if (Write(nameof(ShareScreenshotToInstagramStories), screenshot, "instagram_share_{0:yyyyMMdd_HHmmss}.jpeg", callback) is { } path)
            ShareImageToInstagramStories(path, text, callback);
    }

    public void ShareScreenshotToInstagramFeed(Sprite? screenshot, string text, Action<ShareResult>? callback)
    {
        if (Write(nameof(ShareScreenshotToInstagramFeed), screenshot, "instagram_feed_{0:yyyyMMdd_HHmmss}.jpeg", callback) is { } path)
            ShareImageToInstagramFeed(path, text, callback);
    }

    private static bool Share(string what, Action<Action<NativeShareResult>> begin, Action<ShareResult>? callback)
    {
        // Must come before begin, because a helper can answer within the call, as it does with
        // Failed for a missing picture file. Raised afterwards, the flag would stay up with no
        // share left to lower it.
        InSharing = true;
        try
        {
            begin(native =>
            {
                var result = ConvertNativeShareResult((int)native);
                Log.logGreen($"{what}: Native callback received - {result}");
                End(result, callback);
            });
            // Also returned when the answer has already come during begin, even if it was Failed.
            return true;
        }
        // Once the share has ended, what is thrown comes from the caller's own callback.
        catch (Exception exception) when (InSharing)
        {
            Fail($"{what} Error: {exception.Message}", callback);
            return false;
        }
    }

    /// <summary>The path of the picture's file, which holds PNG whatever its name says; null when the share has failed here.</summary>
    private static string? Write(string what, Sprite? screenshot, string nameFormat, Action<ShareResult>? callback)
    {
        if (screenshot == null)
        {
            Fail($"{what}: Screenshot texture is null", callback);
            return null;
        }
        try
        {
            // The name holds the time to the second: a feed picture taken at 14:07:09 ends in
            // "_140709.jpeg", and a second one within that second gets the same path. The
            // invariant culture keeps the device's own calendar out of the name.
            var path = PrivateFolder.Combine("share/" + string.Format(CultureInfo.InvariantCulture, nameFormat, DateHelper.GetNow()));
            Snapshot.Save(screenshot, path);
            Log.logGreen("Screenshot saved and sharing: " + path);
            return path;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Fail($"{what} Error: {exception.Message}", callback);
            return null;
        }
    }

    private static void Fail(string problem, Action<ShareResult>? callback)
    {
        Log.logRed(problem);
        End(ShareResult.Failed, callback);
    }

    private static void End(ShareResult result, Action<ShareResult>? callback)
    {
        // Lowered before the callback for two reasons: the callback may begin a new share, whose
        // flag must not be cleared afterwards, and an exception from it must not pass the filter
        // in Share, which would report a finished share a second time as Failed.
        InSharing = false;
        callback?.Invoke(result);
    }
}
