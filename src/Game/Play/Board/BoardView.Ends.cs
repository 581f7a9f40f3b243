using System.Numerics;

namespace MainGame;

/// <remarks>What happens to the cards that are left when a level is won.</remarks>
public sealed partial class BoardView
{
    /// <summary>A card that may stay until the end bursts.</summary>
    public void Burst(BaseCard card)
    {
        if (!views.Remove(card, out var view)) return;
        CardBurst.Play(view.Node, CardBurst.Sparks);
        view.OnHammer(view.Node.Destroy);
    }

    /// <summary>A card of the stock flies to a place of the screen.</summary>
    public void FlyAway(BaseCard card, Vector2 to, Action landed)
    {
        if (!views.Remove(card, out var view)) return;
        var from = view.Node.Position;
        view.ClearMove([Vector2.Lerp(from, to, 0.5f) + new Vector2(120, 0), to], CardMono.MoveSeconds, scale: 0.4f, () =>
        {
            view.Node.Destroy();
            landed();
        });
    }
}
