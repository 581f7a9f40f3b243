/*
 * Tells whether a shown bot is still in the run; a new run sets them all back to Active.
 */
namespace MainGame;

public enum IslandRushBotStatus
{
    Active = 0,
    Eliminating = 1,
    Eliminated = 2,
}
