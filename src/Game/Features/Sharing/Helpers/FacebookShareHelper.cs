/*
 * Shapes shares for the base class: a link becomes a text of three lines, quote, hashtag and
 * address, and a photo takes the hashtag as its text.
 */
namespace MainGame;

/// <summary>The platform for words and links.</summary>
public sealed class FacebookShareHelper() : ShareHelper<FacebookShareHelper>(ShareSystem.SharePlatform.Facebook)
{
    public static void ShareLinkToFacebook(string contentURL, string quote, string hashtag, Action<NativeShareResult>? onComplete) =>
        S.ShareText($"{quote}\n{hashtag}\n{contentURL}", onComplete);

    public static void SharePhotoToFacebook(string imagePath, string hashtag, Action<NativeShareResult>? onComplete) =>
        S.ShareImage("Photo", imagePath, hashtag, onComplete);
}
