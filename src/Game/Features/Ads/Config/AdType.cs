/*
 * Distinguishes the ad formats, whose member names also key the stored tallies.
 */
namespace MainGame;

public enum AdType
{
    Banner = 0,
    Interstitial = 1,
    Reward = 2,
}
