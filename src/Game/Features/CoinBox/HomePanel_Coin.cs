using ZendaFramework;

namespace MainGame;

/// <summary>A plain label for the player's coins. No screen carries it at present: they all have a <see cref="Top_Coin"/>.</summary>
public sealed class HomePanel_Coin : MyBehaviour
{
    [Bound] private readonly MyText txt = null!;

    public void Init() => PageBinding.Bind(this);

    public void RefreshNum() => txt.Value = Figures.Write(this.GetModel<ItemModel>().GetCoinNum());
}
