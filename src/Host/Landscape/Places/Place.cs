/*
 * Maps the name of a landmark to the action that draws its whole land. Places of one sort share a
 * drawer, such as OpenWater or CityStreet, whose With takes the landmark's name and, for
 * OpenWater, two further numbers, and returns the action to run with a Land.
 */
namespace Cardwise.Host.Landscapes;

/// <summary>Lands that are known for the country itself: each draws everything between the far ranges and the leaves in front.</summary>
internal static class Place
{
    /// <summary>
    /// Built once, when the class is initialised. Names match by exact case, and a name entered
    /// twice would silently keep its last action.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<Land>> All { get; } = new Dictionary<string, Action<Land>>
    {
        ["basculebridge"] = OpenWater.With("basculebridge", .05, 2),
        ["caperock"] = OpenWater.With("caperock", .055, 1),
        ["clockfront"] = OldSquare.With("clockfront"),
        ["falls"] = OpenWater.With("falls", .07, 0),
        ["fountainboy"] = OldSquare.With("fountainboy"),
        ["lakesteamer"] = OpenWater.With("lakesteamer", .06, 1),
        ["mittens"] = DesertRoad.With("mittens"),
        ["neontower"] = CityStreet.With("neontower"),
        ["screencanyon"] = CityStreet.With("screencanyon"),
        ["seamaiden"] = OpenWater.With("seamaiden", .1, 2),
        ["shopbridge"] = OpenWater.With("shopbridge", .06, 1),
        ["skyscraper"] = CityStreet.With("skyscraper"),
        ["stonetowerbridge"] = OpenWater.With("stonetowerbridge", .05, 2),
        ["suspensionbridge"] = OpenWater.With("suspensionbridge", .05, 2),
    };
}
