using MainGame;

namespace Cardwise.Boards;

/// <summary>A card of a board being designed.</summary>
internal sealed class Card(Spot spot)
{
    public Spot Spot { get; } = spot;
    public string Letter { get; set; } = "";
    public CardType Kind { get; set; }
    public string Extra { get; set; } = "";

    /// <summary>The card's number in the layout: the place at which the solution clears it.</summary>
    public int Id { get; set; }

    public bool IsPlain => Kind == CardType.Normal;
}
