namespace MainGame;

/// <summary>Copies of one template of the effects that are shown often.</summary>
/// <param name="MostIdle">So many are kept when they come back.</param>
/// <param name="UpFront">So many are made before the first is needed.</param>
internal sealed record EffectPool(string Name, string Template, int MostIdle, int UpFront)
{
    public static readonly EffectPool GoalStars = new(Define.EffectFlyItemPoolName, "EffectFlyItem", 20, 2);
    public static readonly EffectPool Numbers = new(Define.EffectNumItemPoolName, "EffectNumItem", 20, 2);
    public static readonly EffectPool Stars = new(Define.EffectStarItemPoolName, "EffectStarItem", 50, 5);
    public static readonly EffectPool Coins = new(Define.EffectCoinPoolName, "CoinEffect", 1, 1);
    public static readonly EffectPool Cameras = new(Define.EffectCameraPoolName, "EffectCameraItem", 1, 1);
    public static readonly EffectPool Items = new(Define.EffectRhombusPoolName, "EffectRhombus", 50, 5);
    public static readonly EffectPool Keys = new(Define.EffectKeyItemPoolName, "SpecialCard_KeyEffect", 20, 2);
    public static readonly EffectPool Praise = new(Define.EffectEncouragementWordPoolName, "EffectEncouragementWord", 20, 1);
    public static readonly EffectPool Words = new(Define.EffectFlyWordPoolName, "EffectWordItem", 50, 3);

    public static readonly EffectPool[] OfEveryScreen = [GoalStars, Numbers, Stars, Coins, Cameras, Items];
    public static readonly EffectPool[] OfPlayScreen = [Keys, Praise];
    public static readonly EffectPool[] OfResultScreen = [Words];
}
