/*
 * Checks that landscapes are painted from their plans in a repeatable way and that no plan fails.
 * Most tests go through Pixels, which paints a plan and returns its colours, and then compare
 * whole pictures or count different colours. Only the first looks at the seeds and random numbers
 * alone.
 */
using System.Text.Json;
using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Landscapes.Tests;

public class LandscapePainterTests
{
    [Fact]
    public void Chance_is_the_same_on_every_machine()
    {
        Assert.Equal([0xE40C292Cu, 0xBF9CF968u], new[] { "a", "foobar" }.Select(LandRandom.SeedOf));
        var random = new LandRandom(1);
        // Compared without tolerance, so the smallest change in the calculation or its order is
        // noticed.
        Assert.Equal([0.6270739405881613, 0.002735721180215478, 0.5274470399599522], [random.Next(), random.Next(), random.Next()]);
    }

    [Fact]
    public void A_name_gives_one_picture_and_another_name_another()
    {
        var first = Pixels(new("Nowhere in particular"));
        Assert.Equal(first, Pixels(new("Nowhere in particular")));
        Assert.NotEqual(first, Pixels(new("Somewhere else")));
        // A picture here has 108 x 192 = 20736 pixels. Two empty pictures would also be equal, so
        // the number of colours is checked as well.
        Assert.True(first.Distinct().Count() > 500, "The picture is nearly empty.");
    }

    [Fact]
    public void A_locked_land_can_still_be_made_out() =>
        Assert.True(Pixels(new("Nowhere in particular"), view: LandView.LockedBand).Distinct().Count() > 100, "The picture is nearly plain.");

    /// <summary>Every theme in every composition, at sizes from a tall phone to a wide window, and all numbered lands.</summary>
    [Fact]
    public void Every_land_can_be_painted()
    {
        // Nothing is compared here: a picture that cannot be painted throws and fails the test.
        // Twelve themes in four compositions make 48 pictures.
        foreach (var theme in "coast islands mountains snow country blossom desert canyon savanna jungle city oldtown".Split(' '))
            foreach (var (composition, width) in new[] { (0, 60), (1, 90), (2, 200), (3, 340) })
                Pixels(new(theme) { Theme = theme, Composition = composition }, width);
        for (var land = 0; land <= 100; land++) Pixels(LandPlans.Get(land), 60, LandView.Band);
    }

    /// <summary>A name that the painter does not know counts as left open, without a word.</summary>
    [Fact]
    public void Every_land_shows_the_landmark_theme_and_time_that_its_plan_names()
    {
        using var lands = JsonDocument.Parse(File.ReadAllText(PackageFolder.Combine("lands/lands.json")));
        // Each name is replaced by "?" in a copy of the plan. If the picture stays the same, the
        // painter did nothing with the name, and the land is listed. Parts without a name, or with
        // "none", are skipped, as they ask for nothing.
        var unknown =
            from land in lands.RootElement.EnumerateArray()
            let plan = LandPlans.Get(land.GetProperty("id").GetInt32())
            let picture = Pixels(plan, 60)
            from part in new (string? Name, LandPlan Unknown)[]
            {
                (plan.Landmark, plan with { Landmark = "?" }), (plan.Theme, plan with { Theme = "?" }), (plan.Time, plan with { Time = "?" }),
            }
            where part.Name is not (null or "none") && picture.SequenceEqual(Pixels(part.Unknown, 60))
            select $"{plan.Name}: {part.Name}";
        // The query runs only here, while the JSON document that it reads is still open.
        Assert.Empty(unknown);
    }

    /// <summary>
    /// The height is always 192, so the width alone decides the shape.
    /// </summary>
    private static SKColor[] Pixels(LandPlan plan, int width = 108, LandView view = LandView.Whole)
    {
        using var image = LandscapePainter.Paint(plan, width, 192, view);
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.Pixels;
    }
}
