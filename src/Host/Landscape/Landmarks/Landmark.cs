namespace Cardwise.Host.Landscapes;

/// <summary>
/// A landmark: how it is drawn, its height as a part of the picture's, and half its width, which trees and houses leave free.
/// It fills the middle of the screen, which no button covers: at most .31 high and .18 to either side.
/// </summary>
internal sealed record Landmark(Action<Pen> Draw, double Height, double Room = .06)
{
    /// <summary>Stands in the water itself instead of on an island or a quay.</summary>
    public bool InWater { get; init; }

    /// <summary>For lands without a landmark.</summary>
    private static readonly Landmark None = new(_ => { }, 0, 0);

    public static IReadOnlyDictionary<string, Landmark> All { get; } = new Dictionary<string, Landmark>
    {
        ["neonsign"] = new(NeonSign.Draw, .3, .17),
        ["seatemple"] = new(SeaTemple.Draw, .25, .17) { InWater = true },
        ["taperedspires"] = new(TaperedSpires.Draw, .31, .12),
        ["minaret"] = new(Minaret.Draw, .31, .17),
        ["canalbridge"] = new(CanalBridge.Draw, .12, .17) { InWater = true },
        ["pearltower"] = new(PearlTower.Draw, .31, .17),
        ["skydeck"] = new(SkyDeck.Draw, .18, .17),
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
        ["heads"] = new(StoneHeads.Draw, .14, .15),
        ["steppyramid"] = new(StepPyramid.Draw, .165, .16),
        ["goldspires"] = new(GoldSpires.Draw, .21, .15),
        ["needle"] = new(Needle.Draw, .31, .05),
        ["whitetown"] = new(WhiteTown.Draw, .17, .17),
        ["cathedral"] = new(Cathedral.Draw, .23, .08),
        ["openarms"] = new(OpenArms.Draw, .31, .17),
        ["roundhall"] = new(RoundHall.Draw, .2, .16),
        ["mausoleum"] = new(Mausoleum.Draw, .165, .175),
        ["obelisk"] = new(Obelisk.Draw, .31, .04),
        ["leaning"] = new(LeaningTower.Draw, .26, .08),
        ["stonering"] = new(StoneRing.Draw, .1, .17),
        ["triumph"] = new(TriumphArch.Draw, .19, .1),
        ["hall"] = new(PalaceHall.Draw, .135, .17),
        ["skyscraper"] = new(Skyscraper.Draw, .33, .05),
        ["palace"] = new(Palace.Draw, .115, .17),
        ["buddha"] = new(Buddha.Draw, .23, .14),
        ["falls"] = new(Waterfalls.Draw, .15, .25),
        ["ruins"] = new(HillRuins.Draw, .26, .22),
    };

    public static Landmark Get(string name) => All.GetValueOrDefault(name) ?? None;
}
