using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A place in the bag. A tap takes out what lies there.</summary>
public sealed class SCP_SelectItem : SCP_ItemBase
{
    private static readonly ParticleStyle Sparks = Flourish.Bits("twinkle", 8, "#FFF0B0");

    [Bound] private readonly Particles ef_SelectedItem = null!;

    public override void Show()
    {
        if (IsShown) return;
        base.Show();
        Get<Animator>()!.Play("Drop");
        ef_SelectedItem.Style = Sparks;
        ef_SelectedItem.Play();
    }

    protected override void OnTap() => new ShoppingCartUnSelect(index).Send();
}
