using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One of the things in a box of the treasure.</summary>
public sealed class EndlessRewardItem : MyBehaviour
{
    public void Init(int id, int count)
    {
        var prize = Get<Prize>()!;
        prize.Show(id, count);
        if (id != ItemId.Coin) prize.Amount!.Value = "x" + Figures.Write(count);
    }
}
