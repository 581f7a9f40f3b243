using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells which page of the shelf is shown and turns to the neighbouring ones.</summary>
public sealed class PageIndex : MyBehaviour
{
    [Bound] private readonly MyButton pageLeftBtn = null!, pageRightBtn = null!;
    [Bound] private readonly MyText pageTxt = null!;

    /// <summary>Hears by how many pages the player turns.</summary>
    public event Action<int>? Turned;

    public void Show(int page, int count)
    {
        pageTxt.Value = $"{page + 1}/{count}";
        Enable(pageLeftBtn, page > 0);
        Enable(pageRightBtn, page < count - 1);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        pageLeftBtn.AddListener(() => Turned?.Invoke(-1));
        pageRightBtn.AddListener(() => Turned?.Invoke(1));
    }

    private static void Enable(MyButton arrow, bool isOn)
    {
        arrow.Interactable = isOn;
        arrow.Get<Shape>()!.StyleName = isOn ? "round" : "round-off";
        arrow.Node.Find<Image>("Glyph")!.Tint = isOn ? Styles.Color("ink") : Styles.Color("#A9A391");
    }
}
