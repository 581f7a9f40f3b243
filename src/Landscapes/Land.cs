using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>One picture in the making: what every part of it needs to know.</summary>
internal sealed class Land
{
    private Land(Sketch sketch, LandPlan plan)
    {
        Sketch = sketch;
        Plan = plan;
        var seed = LandRandom.SeedOf(plan.Name) ^ (uint)plan.Seed * 2654435761u;
        Random = new(seed);
        Details = new(seed ^ 0x5EED);

        // The order of these draws is part of every land's shape.
        var theme = Choose(Theme.All, plan.Theme);
        var hour = Choose(Hour.All, plan.Time);
        Theme = theme with { Back = plan.Back ?? theme.Back, Plants = plan.Plants?.Split(' ') ?? theme.Plants, Fronts = Fronts.Find(plan.Houses) ?? theme.Fronts };
        Hour = theme.Shade is { } warm ? hour with { Shade = Mix(hour.Shade, warm, .6) } : hour;
        Horizon = Height * (plan.Horizon ?? .475 + Random.Next() * .06);
        SunX = Width * (plan.Sun ?? (Random.Next() < .5 ? .24 + Random.Next() * .14 : .62 + Random.Next() * .14));
        SunY = Hour.HighSun ? Height * (.15 + Random.Next() * .05) : Horizon - Height * (.07 + Random.Next() * .07);
        Top = Horizon - Height * (plan.Aurora ? .3 : .19);
        Light = new(Hour, SunX > Width / 2 ? 1 : -1, Theme.Snow);
    }

    /// <summary>Draws the land of a plan, from the sky to the leaves in front, and tells where a small picture of it begins.</summary>
    public static double Draw(Sketch sketch, LandPlan plan)
    {
        var land = new Land(sketch, plan);
        Sky.Draw(land);
        Ranges.Draw(land);
        if (plan.Landmark != null && Place.All.TryGetValue(plan.Landmark, out var draw)) draw(land);
        else if (plan.Composition is 1 or 2 or 3 or 4) DrawView(land);
        else OpenGround.Draw(land);
        Foreground.Draw(land);
        return land.Top;
    }

    public Sketch Sketch { get; }

    public LandPlan Plan { get; }

    public LandRandom Random { get; }

    /// <summary>Chance for details that only some hours have, so that the land itself stays the same all day.</summary>
    public LandRandom Details { get; }

    public Theme Theme { get; }

    public Hour Hour { get; }

    public LandLight Light { get; }

    public double Width => Sketch.Width;

    public double Height => Sketch.Height;

    /// <summary>As much of the width as the narrowest window shows.</summary>
    public double Frame => Height * .5625;

    public double Horizon { get; }

    /// <summary>Where a small picture begins, so that the landmark is whole.</summary>
    public double Top { get; set; }

    /// <summary>The road on the last piece of ground that has one.</summary>
    public RoadBend? Road { get; set; }

    public double SunX { get; }

    public double SunY { get; }

    /// <summary>Where the sun stands: 1 right, -1 left.</summary>
    public int Side => Light.Side;

    /// <summary>One plant with its foot at a point.</summary>
    public void Plant(double x, double y, double height, double distance)
    {
        Sketch.Ellipse(x - Side * height * .16, y, height * .26, height * .04, Hour.Shade, .2);
        var plant = Theme.Plants[Random.Next() < .78 ? 0 : ^1];
        Plants.Draw(this, plant, x, y, height, distance);
    }

    /// <summary>Small pictures show everything from here down.</summary>
    public void Show(double top) => Top = Math.Min(Top, top - Height * .03);

    /// <summary>
    /// The middle of the landmark across the picture: near the middle of the screen, where no buttons stand, a little away from the sun.
    /// </summary>
    public double LandmarkX(double spread) =>
        (Plan.LandmarkX is { } part ? Width * part : Width / 2 - Side * Frame * .04) + (Random.Next() - .5) * Frame * spread;

    /// <summary>A pen for something with its foot at a point.</summary>
    public Pen Pen(double x, double y, double height) => new(Sketch, x, y, height, Light, Random);

    /// <summary>A landmark with its foot at a point. Bridges span the picture: their compositions draw them.</summary>
    public void PlaceLandmark(string name, double x, double y)
    {
        if (name == "bridge" || !Landmark.All.TryGetValue(name, out var landmark)) return;
        var size = Height * landmark.Height * Plan.LandmarkSize;
        Show(y - size);
        landmark.Draw(Pen(x, y, size));
    }

    /// <summary>The compositions that choose their landmark among more than the theme's own.</summary>
    private static void DrawView(Land land)
    {
        var (plan, theme, random) = (land.Plan, land.Theme, land.Random);
        var x = land.LandmarkX(.03);
        string[] suited =
        [
            .. theme.Landmarks.Concat(theme.MoreLandmarks)
                .Where(name => name is not ("balloons" or "boat") && (name != "bridge" || plan.Composition == 1)),
        ];
        var choice = random.Next();
        var landmark = plan.Landmark ?? (suited.Length == 0 ? "cabin" : suited[(int)(choice * suited.Length)]);
        switch (plan.Composition)
        {
            case 1: Valley.Draw(land, x, landmark); break;
            case 2: IslandView.Draw(land, x, landmark); break;
            case 3: Street.Draw(land, x, landmark); break;
            case 4: Avenue.Draw(land, x, landmark); break;
        }
        if (plan.Balloons && land.Light.Lamps == 0 && random.Next() < .4) Balloons.Draw(land, land.Side > 0 ? .3 : .7, .24, .07);
    }

    private T Choose<T>(OrderedDictionary<string, T> from, string? name) =>
        name != null && from.TryGetValue(name, out var found) ? found : from.GetAt(Random.Next(from.Count)).Value;
}
