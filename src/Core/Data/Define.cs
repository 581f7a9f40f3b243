/*
 * Holds constant strings only, so a name is compiled into the code that uses it.
 */
namespace MainGame;

/// <summary>The names of the object pools, and of the places where ads are shown.</summary>
public static class Define
{
    public const string GameCardPoolName = "GameCardPool";
    public const string EffectFlyItemPoolName = "EffectFlyItemPool";
    public const string EffectNumItemPoolName = "EffectNumItemPool";
    public const string EffectStarItemPoolName = "EffectStarItemPool";
    public const string EffectKeyItemPoolName = "EffectKeyItemPool";
    public const string EffectEncouragementWordPoolName = "EffectEncouragementWordPool";
    public const string EffectFlyLightPoolName = "EffectFlyLightPool";
    public const string EffectFlyWordPoolName = "EffectFlyWordPool";
    public const string EffectRhombusPoolName = "EffectRhombusPool";
    /// <summary>
    /// Here nameof gives the constant's own name, so the value is "EffectCoinPoolName", ending in
    /// PoolName where the literals above end in Pool. Renaming such a constant changes its value
    /// too.
    /// </summary>
    public const string EffectCoinPoolName = nameof(EffectCoinPoolName);
    public const string EffectCameraPoolName = nameof(EffectCameraPoolName);

    public const string banner0 = nameof(banner0);
    public const string inter0 = nameof(inter0);
    public const string reward0 = nameof(reward0);
}
