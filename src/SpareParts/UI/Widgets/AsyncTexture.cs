using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Loads a picture by its name in the background and shows it in the image beside it.</summary>
public sealed class AsyncTexture : Component
{
    private ResLoader? loader;
    private string path = "";

    /// <summary>The image is off, and so takes no taps, until the picture is there.</summary>
    public bool AutoHide { get; set; } = true;

    public string texturePath
    {
        get => path;
        set
        {
            if (path == value) return;
            if (IsRunning || loader != null) LoadTexture(value);
            else path = value;
        }
    }

    /// <summary>Shows a picture that is at hand, or none.</summary>
    public Sprite? sprite
    {
        set
        {
            if (Get<Image>() is { } image) (image.Sprite, image.Enabled) = (value, value != null);
        }
    }

    public void LoadTexture(string name)
    {
        if (Get<Image>() is not { } image) return;
        image.Sprite = null;
        if (AutoHide) image.Enabled = false;
        loader?.ReleaseAllRes();
        path = name;
        if (name == "") return;
        loader ??= ResLoader.Allocate("AyncTexture");
        loader.Add2Load(name, OnResLoadFinish);
        loader.LoadAsync();
    }

    protected override void OnEnable()
    {
        if (loader == null && path != "") LoadTexture(path);
    }

    protected override void OnCopied(Component original) => loader = null;

    protected override void OnDestroy()
    {
        if (!BehaviourSingleton.isApplicationQuit) loader?.Recycle2Cache();
    }

    private void OnResLoadFinish(bool result, IRes res)
    {
        if (result && res.name == path && res.asset is Sprite loaded) sprite = loaded;
    }
}
