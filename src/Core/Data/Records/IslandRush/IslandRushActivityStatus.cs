/*
 * Tells how far the player is with the island rush; a won run stays Participating until its reward
 * is claimed.
 */
namespace MainGame;

public enum IslandRushActivityStatus
{
    Available = 0,
    Participating = 1,
    SuccessCooldown = 2,
    FailureCooldown = 3,
}
