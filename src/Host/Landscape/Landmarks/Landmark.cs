/*
 * Maps a landmark's name to the method that draws it and to its measures, and answers size
 * questions for code that composes a picture. The three lookups share the table All and end in the
 * same way: where the table holds no value, the caller's own number is returned, so an unknown
 * name is not an error there. Drawing goes through the Draw delegate of an entry, which is given a
 * Pen. The table is built once, when the type is first initialised.
 */
namespace Cardwise.Host.Landscapes;

/// <summary>
/// A landmark: how it is drawn, its height as a part of the picture's, and half the width that trees leave it.
/// Without a height of its own a landmark takes the one its composition gives.
/// </summary>
internal sealed record Landmark(Action<Pen> Draw, double? Height = null, double? Room = null)
{
    /// <summary>The height on an island, in a valley or on a quay, for those that are smaller there than on a headland.</summary>
    public double? SmallHeight { get; init; }

    /// <summary>
    /// The names are the keys that callers look up, and they are matched with exact case. An entry
    /// with a Height keeps it in every setting; one with only a SmallHeight takes the caller's
    /// height on a headland. The second and third arguments are Height and Room, so a lone Room has
    /// to be named, as for the castle. Setting the same key twice here does not throw: the later
    /// entry silently replaces the earlier one, so check that a new name is free.
    /// </summary>
    public static IReadOnlyDictionary<string, Landmark> All { get; } = new Dictionary<string, Landmark>
    {
        ["lighthouse"] = new(Lighthouse.Draw) { SmallHeight = .125 },
        ["windmill"] = new(Windmill.Draw) { SmallHeight = .1 },
        ["castle"] = new(Castle.Draw, Room: .06) { SmallHeight = .105 },
        ["pagoda"] = new(Pagoda.Draw) { SmallHeight = .14 },
        ["temple"] = new(Temple.Draw, Room: .1) { SmallHeight = .09 },
        ["pyramids"] = new(Pyramids.Draw, Room: .14) { SmallHeight = .1 },
        ["arch"] = new(RockArch.Draw, Room: .1) { SmallHeight = .1 },
        ["domes"] = new(Domes.Draw, Room: .085) { SmallHeight = .1 },
        ["village"] = new(Village.Draw, Room: .095) { SmallHeight = .1 },
        ["cabin"] = new(Cabin.Draw) { SmallHeight = .066 },
        ["farm"] = new(Farm.Draw) { SmallHeight = .085 },
        ["bridge"] = new(SuspensionBridge.Draw),
        ["wheel"] = new(FerrisWheel.Draw) { SmallHeight = .13 },
        ["irontower"] = new(IronTower.Draw, .2),
        ["colossus"] = new(Colossus.Draw, .185),
        ["clocktower"] = new(ClockTower.Draw, .17, .06),
        ["torii"] = new(Torii.Draw, .085),
        ["arena"] = new(Arena.Draw, .068, .08),
        ["sails"] = new(Sails.Draw, .086, .11),
        ["heads"] = new(StoneHeads.Draw, .082, .09),
        ["steppyramid"] = new(StepPyramid.Draw, .098, .095),
        ["goldspires"] = new(GoldSpires.Draw, .13, .09),
        ["needle"] = new(Needle.Draw, .21),
        ["whitetown"] = new(WhiteTown.Draw, .1, .1),
        ["cathedral"] = new(Cathedral.Draw, .135),
        ["wall"] = new(LongWall.Draw, .092, .16),
        ["openarms"] = new(OpenArms.Draw, .2, .12),
        ["roundhall"] = new(RoundHall.Draw, .125, .1),
        ["mausoleum"] = new(Mausoleum.Draw, .125, .12),
        ["obelisk"] = new(Obelisk.Draw, .19),
        ["leaning"] = new(LeaningTower.Draw, .15),
        ["stonering"] = new(StoneRing.Draw, .064, .11),
        ["triumph"] = new(TriumphArch.Draw, .1, .05),
        ["hall"] = new(PalaceHall.Draw, .088, .11),
        ["skyscraper"] = new(Skyscraper.Draw, .22),
        ["palace"] = new(Palace.Draw, .062, .09),
        ["buddha"] = new(Buddha.Draw, .13, .08),
        ["falls"] = new(Waterfalls.Draw, .09, .2),
        ["ruins"] = new(HillRuins.Draw, .105, .13),
        ["spiraltower"] = new(SpiralTower.Draw, .24, .08),
        ["saucertower"] = new(SaucerTower.Draw, .22, .05),
        ["balltower"] = new(BallTower.Draw, .24, .08),
        ["shard"] = new(GlassShard.Draw, .22, .08),
        ["basaltchurch"] = new(BasaltChurch.Draw, .19, .16),
        ["cliffpalace"] = new(CliffPalace.Draw, .14, .17),
        ["hillletters"] = new(HillLetters.Draw, .13, .18),
        ["clifffaces"] = new(CliffFaces.Draw, .15, .18),
        ["basculebridge"] = new(BasculeBridge.Draw, .16),
        ["stonetowerbridge"] = new(StoneTowerBridge.Draw, .16),
        ["shopbridge"] = new(ShopBridge.Draw, .12),
        ["nestarena"] = new(NestArena.Draw, .1, .17),
        ["lotustemple"] = new(LotusTemple.Draw, .13, .16),
        ["twintowers"] = new(TwinTowers.Draw, .2, .08),
        ["fairycastle"] = new(FairyCastle.Draw, .2, .16),
        ["cranetower"] = new(CraneTower.Draw, .2, .1),
        ["glasspyramid"] = new(GlassPyramid.Draw, .11, .18),
        ["stagetemple"] = new(StageTemple.Draw, .16, .16),
        ["facaderuin"] = new(FacadeRuin.Draw, .2, .1),
        ["seamaiden"] = new(SeaMaiden.Draw, .17, .1),
        ["fountainboy"] = new(FountainBoy.Draw, .18, .08),
        ["royalpalace"] = new(RoyalPalace.Draw, .11, .18),
        ["altarbuddha"] = new(AltarBuddha.Draw, .2, .14),
        ["clockfront"] = new(ClockFront.Draw, .22, .1),
        ["neontower"] = new(NeonTower.Draw, .23, .15),
        ["screencanyon"] = new(ScreenCanyon.Draw, .2, .16),
        ["mittens"] = new(Mittens.Draw, .11, .18),
        ["lakesteamer"] = new(LakeSteamer.Draw, .11, .18),
        ["caperock"] = new(CapeRock.Draw, .13, .18),
        ["gallerymill"] = new(GalleryMill.Draw, .2, .08),
        ["highcity"] = new(HighCity.Draw, .14, .16),
        ["lanterngate"] = new(LanternGate.Draw, .15, .14),
        ["squaregate"] = new(SquareGate.Draw, .125, .17),
    };

    /// <summary>A landmark's own height, or the given one.</summary>
    public static double HeightOf(string name, double otherwise) => All.GetValueOrDefault(name)?.Height ?? otherwise;

    /// <summary>The same on an island, in a valley or on a quay.</summary>
    public static double SmallHeightOf(string name, double otherwise)
    {
        // An unknown name gives null here, which the null-conditional reads below turn into the
        // caller's value. A null name throws instead.
        var landmark = All.GetValueOrDefault(name);
        // Height is asked first, so a SmallHeight counts only for a landmark without one. The
        // lighthouse gives .125 here although HeightOf returns the caller's value for it; the
        // irontower gives .2 in both; the bridge has neither, so it takes the caller's number in
        // both.
        return landmark?.Height ?? landmark?.SmallHeight ?? otherwise;
    }

    /// <summary>
    /// Half the width to keep free of trees, or the given one. The castle gives .06, while the
    /// lighthouse, which sets no Room, leaves the choice to the caller.
    /// </summary>
    public static double RoomOf(string name, double otherwise) => All.GetValueOrDefault(name)?.Room ?? otherwise;
}
