/*
 * Maps a scene's key to the delegate that paints it on a Land. An entry is either a scene class's
 * own Draw method or the result of a With call, which binds a landmark's name, and for open water
 * its depth and number of boats, into a closure. Filling the table paints nothing; that starts
 * when a caller runs a delegate with a Land.
 */
namespace Cardwise.Landscapes;

/// <summary>Lands that are known for the country itself: each draws everything between the far ranges and the leaves in front.</summary>
internal static class Place
{
    /// <summary>
    /// Keys are matched exactly, case included, and a key written twice keeps the later entry
    /// without an error.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<Land>> All { get; } = new Dictionary<string, Action<Land>>
    {
        ["alpinemeadow"] = AlpineMeadow.Draw,
        ["basculebridge"] = OpenWater.With("basculebridge", .05, 2),
        ["boulders"] = Boulders.Draw,
        ["caperock"] = OpenWater.With("caperock", .055, 0),
        ["caravan"] = Caravan.Draw,
        ["clockfront"] = OldSquare.With("clockfront"),
        ["falls"] = OpenWater.With("falls", .07, 0),
        ["fountainboy"] = OldSquare.With("fountainboy"),
        ["grandcanal"] = GrandCanal.Draw,
        ["granitetowers"] = GraniteTowers.Draw,
        ["greatcanyon"] = GreatCanyon.Draw,
        ["greatwall"] = GreatWall.Draw,
        ["junkharbour"] = JunkHarbour.Draw,
        ["lakesteamer"] = OpenWater.With("lakesteamer", .06, 1),
        ["mittens"] = DesertRoad.With("mittens"),
        ["neontower"] = CityStreet.With("neontower"),
        ["rainforest"] = Rainforest.Draw,
        ["reef"] = Reef.Draw,
        ["riceterraces"] = RiceTerraces.Draw,
        ["rivermarket"] = RiverMarket.Draw,
        ["screencanyon"] = CityStreet.With("screencanyon"),
        ["seamaiden"] = OpenWater.With("seamaiden", .1, 2),
        ["shopbridge"] = OpenWater.With("shopbridge", .06, 1),
        ["skyscraper"] = CityStreet.With("skyscraper"),
        ["snowcone"] = SnowCone.Draw,
        ["stonetowerbridge"] = OpenWater.With("stonetowerbridge", .05, 2),
        ["surfbeach"] = SurfBeach.Draw,
        ["suspensionbridge"] = OpenWater.With("suspensionbridge", .05, 2),
        ["tablemountain"] = TableMountain.Draw,
        ["tidewaterglacier"] = TidewaterGlacier.Draw,
    };
}
