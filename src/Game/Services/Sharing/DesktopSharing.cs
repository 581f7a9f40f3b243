using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A desktop has no app to hand a share to: the player finds the text in his clipboard and the picture among his pictures.</summary>
public sealed class DesktopSharing : IShareTarget
{
    public void Send(ShareSystem.SharePlatform platform, string text, string? imagePath)
    {
        if (imagePath != null) Keep(imagePath);
        if (text.Trim() is { Length: > 0 } words && !Device.Clipboard(words)) throw new IOException("the text cannot be copied");
        var page = platform == ShareSystem.SharePlatform.Facebook ? ShareSettings.S.textPage : ShareSettings.S.picturePage;
        if (page != "" && !Device.OpenAddress(page)) throw new IOException("the page cannot be opened");
    }

    private static void Keep(string imagePath)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Device.PicturesFolder, "Cardwise")).FullName;
        File.Copy(imagePath, Path.Combine(folder, FormattableString.Invariant($"Cardwise_{DateHelper.GetNow():yyyyMMdd_HHmmss}.png")), overwrite: true);
    }
}
