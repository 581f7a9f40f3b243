namespace MainGame;

/// <summary>What the player can get for a film while he plays.</summary>
public enum OfferKind
{
    None = 0,
    WildCard = 1,
    Cards = 2,
    Coins = 3,
}
