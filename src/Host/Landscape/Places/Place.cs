namespace Cardwise.Host.Landscapes;

/// <summary>Lands that are known for the country itself: each draws everything between the far ranges and the leaves in front.</summary>
internal static class Place
{
    public static IReadOnlyDictionary<string, Action<Land>> All { get; } = new Dictionary<string, Action<Land>>
    {
        ["snowcone"] = SnowCone.Draw,
        ["reef"] = Reef.Draw,
        ["greatwall"] = GreatWall.Draw,
        ["grandcanal"] = GrandCanal.Draw,
        ["boulders"] = Boulders.Draw,
        ["alpinemeadow"] = AlpineMeadow.Draw,
        ["granitetowers"] = GraniteTowers.Draw,
        ["riceterraces"] = RiceTerraces.Draw,
        ["tablemountain"] = TableMountain.Draw,
        ["junkharbour"] = JunkHarbour.Draw,
        ["surfbeach"] = SurfBeach.Draw,
        ["greatcanyon"] = GreatCanyon.Draw,
        ["tidewaterglacier"] = TidewaterGlacier.Draw,
        ["rivermarket"] = RiverMarket.Draw,
        ["caravan"] = Caravan.Draw,
        ["rainforest"] = Rainforest.Draw,
    };
}
