/*
 * Identifies the ad platforms by number, and by member name where AdPlatformConfig reads them.
 */
namespace MainGame;

public enum AdPlatform
{
    Admob = 0,
    TradPlus = 1,
    Max = 2,
}
