using TableDataConfig;

namespace MainGame;

/// <summary>What opening a box of the chain has brought. The player owns all of it already.</summary>
/// <param name="Starfish">The week's count, with those of this box.</param>
/// <param name="StarfishBoxBefore">The starfish box that was being filled; those from here up to the next one were granted.</param>
/// <param name="StarfishBox">The one that is being filled now.</param>
public sealed record TreasureClaim(EndlessBoxConfigClass Box, int Starfish, int StarfishBoxBefore, int StarfishBox);
