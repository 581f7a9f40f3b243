/*
 * Sends a tap as an event and changes nothing itself; ShoppingCartPanel updates its picks and then
 * calls SetSelect.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A thing that can be packed. It turns gold when it is.</summary>
public sealed class SCP_ShopItem : SCP_ItemBase
{
    [Bound] private readonly Image btnImg = null!;

    public bool selected { get; private set; }

    public void SetSelect(bool isSelected)
    {
        // The panel calls this for all its entries after each change; without the check they would
        // all pop.
        if (isSelected == selected) return;
        selected = isSelected;
        Root.Get<Shape>()!.StyleName = selected ? "gold-card" : "sky-card";
        btnImg.SpriteName = selected ? "SCP_icon2" : "SCP_icon4";
        btnImg.Node.Get<Animator>()!.Play("Pop");
    }

    protected override void OnTap() => new ShoppingCartSelect(index).Send();
}
