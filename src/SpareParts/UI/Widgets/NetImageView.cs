using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows the picture at a web address in the image beside it.</summary>
public sealed class NetImageView : Component
{
    private ResLoader? shown;
    private ResLoader? coming;
    private Action? showCallback;
    private bool isAwake;

    /// <summary>Shows nothing until the picture is there; off keeps the one before, also when the new one cannot be had.</summary>
    public bool HideWhenLoading { get; set; } = true;

    /// <summary>Stands before the address in the name of the resource, and so chooses how it is loaded.</summary>
    public string prefixKey { get; set; } = NetImageRes.PREFIX_KEY;

    public string imageUrl
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (isAwake) RequestUpdateImage();
        }
    } = "";

    /// <summary>Called whenever a picture was shown.</summary>
    public void RegisterShowCallback(Action? callBack) => showCallback = callBack;

    public void RequestUpdateImage()
    {
        Release(ref coming);
        if (HideWhenLoading) Release(ref shown);
        if (Get<Image>() is not { } image) return;
        if (shown == null) image.Sprite = null;
        if (imageUrl == "") return;
        var loader = coming = ResLoader.Allocate(nameof(NetImageView));
        loader.Add2Load(prefixKey + imageUrl, OnResLoadFinish);
        loader.LoadAsync();
    }

    protected override void OnCreate()
    {
        isAwake = true;
        RequestUpdateImage();
    }

    protected override void OnCopied(Component original) => (shown, coming, isAwake) = (null, null, false);

    protected override void OnDestroy()
    {
        if (BehaviourSingleton.isApplicationQuit) return;
        Release(ref coming);
        Release(ref shown);
    }

    private void OnResLoadFinish(bool result, IRes res)
    {
        if (!result || Get<Image>() is not { } image) return;
        Release(ref shown);
        (shown, coming) = (coming, null);
        image.Sprite = res.asset as Sprite;
        showCallback?.Invoke();
    }

    private static void Release(ref ResLoader? loader)
    {
        loader?.Recycle2Cache();
        loader = null;
    }
}
