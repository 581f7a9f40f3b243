namespace MainGame;

/// <summary>The card kinds. Their numbers stand in layouts and saved levels, and order the cards of a layer.</summary>
public enum CardType
{
    Normal = 0,
    Lock = 1,
    Key = 2,
    Enchanted = 3,
    Slot = 4,
    Multiplier = 5,
    Shutter = 7,
    Seal = 8,
    Magnet = 9,
    Golden = 10,
    Mirror = 11,
    Head = 12,
    ShutterMirror = 13,
    Sorcery = 14,
    Heart = 15,
    Gloves = 16,
    Silver = 17,
    Inflation = 99,
    Deflation = 100,
}
