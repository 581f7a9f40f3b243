using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows the picture at a web address in the image beside it.</summary>
public sealed class NetImageView : Component
{
    private string url = "";

    /// <summary>Shows nothing until the picture is there; off keeps the one before.</summary>
    public bool HideWhenLoading { get; set; } = true;

    public string imageUrl
    {
        get => url;
        set
        {
            if (url == value) return;
            url = value;
            RequestUpdateImage().Forget();
        }
    }

    /// <summary>Called when a picture was shown.</summary>
    public Action? ShowCallback { get; set; }

    private async Task RequestUpdateImage()
    {
        if (Get<Image>() is not { } image) return;
        if (HideWhenLoading || url == "") image.Sprite = null;
        if (url == "") return;
        await SpriteLoader.S.ShowSpriteFromURL(image, url);
        ShowCallback?.Invoke();
    }
}
