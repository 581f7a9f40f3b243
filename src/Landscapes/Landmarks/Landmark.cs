/*
 * Maps names to landmarks, so that a caller can look one up and read its measures before it draws
 * anything. The table holds method groups, not pictures: building it runs no drawing code, and
 * Draw is called later with a Pen. Get turns an unknown name into an empty landmark, which spares
 * callers a null check. The records are shared, as each lookup of one name returns the same
 * instance, and their properties can be set only while they are created.
 */
namespace Cardwise.Landscapes;

/// <summary>
/// A landmark: how it is drawn, its height as a part of the picture's, and half its width, which trees and houses leave free.
/// It fills the middle of the screen, which no button covers: at most .31 high and .18 to either side.
/// </summary>
internal sealed record Landmark(Action<Pen> Draw, double Height, double Room = .06)
{
    /// <summary>Stands in the water itself instead of on an island or a quay.</summary>
    public bool InWater { get; init; }

    /// <summary>What belongs to it but stands in the water before the quay.</summary>
    public Action<Pen>? InFront { get; init; }

    /// <summary>For lands without a landmark.</summary>
    private static readonly Landmark None = new(_ => { }, 0, 0);

    /// <summary>
    /// Keys are compared exactly, case included, and need not resemble the class: "arch" draws
    /// RockArch. An entry without a third number gets Room .06, so "lighthouse" is .22 high with
    /// .06 free to either side. "bridge" and "suspensionbridge" share one drawing and differ in
    /// Room alone, .06 against .18, so a change to SuspensionBridge shows in both. A key written
    /// twice raises no error; the later entry silently replaces the earlier one. InWater stays
    /// false and InFront null unless the braces after an entry set them, as "skydeck" does to put
    /// WaterLion in front.
    /// </summary>
    public static IReadOnlyDictionary<string, Landmark> All { get; } = new Dictionary<string, Landmark>
    {
        ["neonsign"] = new(NeonSign.Draw, .3, .17),
        ["seatemple"] = new(SeaTemple.Draw, .25, .17) { InWater = true },
        ["taperedspires"] = new(TaperedSpires.Draw, .31, .12),
        ["minaret"] = new(Minaret.Draw, .31, .17),
        ["canalbridge"] = new(CanalBridge.Draw, .12, .17) { InWater = true },
        ["pearltower"] = new(PearlTower.Draw, .31, .17),
        ["skydeck"] = new(SkyDeck.Draw, .18, .17) { InFront = WaterLion.Draw },
        ["broadcasttower"] = new(BroadcastTower.Draw, .31, .07),
        ["capsulewheel"] = new(CapsuleWheel.Draw, .3, .13),
        ["herd"] = new(Herd.Draw, .2, .15),
        ["geyser"] = new(Geyser.Draw, .28, .15),
        ["lighthouse"] = new(Lighthouse.Draw, .22),
        ["windmill"] = new(Windmill.Draw, .19),
        ["castle"] = new(Castle.Draw, .2, .12),
        ["pagoda"] = new(Pagoda.Draw, .25, .08),
        ["temple"] = new(Temple.Draw, .15, .17),
        ["pyramids"] = new(Pyramids.Draw, .15, .17),
        ["arch"] = new(RockArch.Draw, .16, .16),
        ["domes"] = new(Domes.Draw, .19, .16),
        ["village"] = new(Village.Draw, .16, .15),
        ["cabin"] = new(Cabin.Draw, .09),
        ["farm"] = new(Farm.Draw, .13, .1),
        ["bridge"] = new(SuspensionBridge.Draw, .2),
        ["wheel"] = new(FerrisWheel.Draw, .25, .13),
        ["irontower"] = new(IronTower.Draw, .31, .07),
        ["colossus"] = new(Colossus.Draw, .3, .09),
        ["clocktower"] = new(ClockTower.Draw, .29, .1),
        ["torii"] = new(Torii.Draw, .17, .1) { InWater = true },
        ["arena"] = new(Arena.Draw, .152, .17),
        ["sails"] = new(Sails.Draw, .135, .17),
        ["heads"] = new(StoneHeads.Draw, .165, .18),
        ["steppyramid"] = new(StepPyramid.Draw, .165, .16),
        ["goldspires"] = new(GoldSpires.Draw, .21, .15),
        ["needle"] = new(Needle.Draw, .31, .05),
        ["whitetown"] = new(WhiteTown.Draw, .17, .17),
        ["cathedral"] = new(Cathedral.Draw, .27, .1),
        ["openarms"] = new(OpenArms.Draw, .31, .17),
        ["roundhall"] = new(RoundHall.Draw, .2, .16),
        ["mausoleum"] = new(Mausoleum.Draw, .165, .175),
        ["obelisk"] = new(Obelisk.Draw, .31, .04),
        ["leaning"] = new(LeaningTower.Draw, .26, .08),
        ["stonering"] = new(StoneRing.Draw, .115, .18),
        ["triumph"] = new(TriumphArch.Draw, .19, .1),
        ["hall"] = new(PalaceHall.Draw, .135, .17),
        ["skyscraper"] = new(Skyscraper.Draw, .33, .06),
        ["palace"] = new(Palace.Draw, .115, .17),
        ["buddha"] = new(Buddha.Draw, .23, .14),
        ["falls"] = new(Waterfalls.Draw, .17, .25),
        ["ruins"] = new(HillRuins.Draw, .26, .22),
        ["altarbuddha"] = new(AltarBuddha.Draw, .29, .17),
        ["balltower"] = new(BallTower.Draw, .32, .12),
        ["basaltchurch"] = new(BasaltChurch.Draw, .28, .17),
        ["basculebridge"] = new(BasculeBridge.Draw, .21, .18),
        ["caperock"] = new(CapeRock.Draw, .228, .18),
        ["clifffaces"] = new(CliffFaces.Draw, .17, .2),
        ["cliffpalace"] = new(CliffPalace.Draw, .16, .18),
        ["clockfront"] = new(ClockFront.Draw, .3, .1),
        ["cranetower"] = new(CraneTower.Draw, .28, .15),
        ["facaderuin"] = new(FacadeRuin.Draw, .26, .18),
        ["fairycastle"] = new(FairyCastle.Draw, .26, .17),
        ["fountainboy"] = new(FountainBoy.Draw, .295, .12),
        ["gallerymill"] = new(GalleryMill.Draw, .32, .1),
        ["glasspyramid"] = new(GlassPyramid.Draw, .17, .18),
        ["highcity"] = new(HighCity.Draw, .175, .19),
        ["hillletters"] = new(HillLetters.Draw, .187, .2),
        ["hilltower"] = new(HillTower.Draw, .31, .19),
        ["lakesteamer"] = new(LakeSteamer.Draw, .205, .18),
        ["lanterngate"] = new(LanternGate.Draw, .24, .17),
        ["lotustemple"] = new(LotusTemple.Draw, .155, .18),
        ["mittens"] = new(Mittens.Draw, .14, .18),
        ["neontower"] = new(NeonTower.Draw, .3, .17),
        ["nestarena"] = new(NestArena.Draw, .11, .18),
        ["royalpalace"] = new(RoyalPalace.Draw, .14, .18),
        ["saucertower"] = new(SaucerTower.Draw, .31, .05),
        ["screencanyon"] = new(ScreenCanyon.Draw, .26, .17),
        ["seamaiden"] = new(SeaMaiden.Draw, .25, .15),
        ["shard"] = new(GlassShard.Draw, .31, .12),
        ["spiraltower"] = new(SpiralTower.Draw, .33, .12),
        ["shopbridge"] = new(ShopBridge.Draw, .14, .18),
        ["squaregate"] = new(SquareGate.Draw, .14, .19),
        ["stagetemple"] = new(StageTemple.Draw, .2, .18),
        ["stonetowerbridge"] = new(StoneTowerBridge.Draw, .19, .18),
        ["suspensionbridge"] = new(SuspensionBridge.Draw, .2, .18),
        ["twintowers"] = new(TwinTowers.Draw, .28, .1),
    };

    /// <summary>
    /// A name that is not in the table, or differs in case, gives None, whose Draw does nothing and
    /// whose Height and Room are 0, so the result can be used without a test. A misspelt name
    /// therefore shows up as a missing landmark and not as an exception. A null name is different:
    /// the dictionary throws on a null key before the fallback is reached.
    /// </summary>
    public static Landmark Get(string name) => All.GetValueOrDefault(name) ?? None;
}
