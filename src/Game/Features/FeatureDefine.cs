namespace MainGame;

/// <summary>The features that a player reaches step by step. Saves hold the names.</summary>
public enum FeatureDefine
{
    HowToPlay = 0,
    LostWord = 1,
    ScoutGift = 2,
    EndlessTreasure = 3,
    ShoppingCart = 4,
}
