using Cardwise.Host;

namespace MainGame;

/// <summary>The three stars of a level, as many lit as the player has earned.</summary>
public sealed class StarRow : MyBehaviour
{
    public void Show(int count)
    {
        for (var i = 0; i < Node.Children.Count; i++) Node.Children[i].Find("On")!.Active = i < count;
    }
}
