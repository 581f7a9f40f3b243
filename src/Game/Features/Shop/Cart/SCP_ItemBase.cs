using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A thing of the bundle with its number, which can be tapped.</summary>
public abstract class SCP_ItemBase : MyBehaviour
{
    [Bound] private readonly Prize goods = null!;
    [Bound("Root")] private readonly MyButton btn = null!;

    /// <summary>Among its like, from 0.</summary>
    public int index { get; set; }

    public bool IsShown => Root.Active;

    protected Node Root => btn.Node;

    public void SetGoods(ShoppingCartConfigClass row) => goods.Show(row.itemId, row.itemNum);

    public virtual void Show() => Root.Active = true;

    public void Hide() => Root.Active = false;

    /// <summary>Tells the cart's screen.</summary>
    protected abstract void OnTap();

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        btn.AddListener(OnTap);
    }
}
