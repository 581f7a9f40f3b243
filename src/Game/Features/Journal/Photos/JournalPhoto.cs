using System.Numerics;
using Cardwise.Host;
using SkiaSharp;
using TableDataConfig;

namespace MainGame;

/// <summary>A photo, painted from its name: a cut from the journal's land, each at another hour and from another spot.</summary>
public sealed class JournalPhoto : PictureGraphic
{
    private const double Horizon = 0.52;

    /// <summary>By the photo's id. The big one shows the land in its own light.</summary>
    private static readonly Dictionary<string, Shot> Shots = new()
    {
        ["big_1"] = new(null, 0, 0.42, 960),
        ["middle_1"] = new("golden", 1, 0.6, 1000),
        ["middle_2"] = new("dusk", 2, 0.38, 1040),
        ["middle_3"] = new("day", 3, 0.5, 900),
        ["small_1"] = new("night", 4, 0.44, 780),
        ["small_2"] = new("sunset", 5, 0.58, 820),
        ["small_3"] = new("day", 6, 0.4, 760),
        ["small_4"] = new("dawn", 7, 0.56, 800),
    };

    private string photo = "";

    /// <summary>The journal's source and the photo's id: "MountFuji_small_2".</summary>
    public string Photo { get => photo; set => Change(ref photo, value); }

    protected override Picture? CreatePicture(Vector2 size)
    {
        if (photo.Split('_', 2) is not [var source, var id]) return null;
        if (TableMgr.S.tableCfg.GetDataConfig<JournalResConfig>().data.Values.FirstOrDefault(row => row.source == source) is not { } journal) return null;
        var shot = Shots.GetValueOrDefault(id, Shots["big_1"]);
        var land = LandPlans.Get(journal.id);
        // The landmark fills the middle of a photo, where balloons would fly in front of it.
        var plan = land with { Time = shot.Time ?? land.Time, Seed = shot.Seed, LandmarkX = shot.LandmarkX, Horizon = Horizon, Balloons = false };
        return new Cut(plan, shot.Across, size);
    }

    /// <summary>Across is how much of the land's width is seen.</summary>
    private sealed record Shot(string? Time, int Seed, double LandmarkX, float Across);

    private sealed class Cut(LandPlan plan, float across, Vector2 size) : SlowPicture
    {
        /// <summary>A little above the horizon, where the landmarks stand.</summary>
        private const float MiddleY = 890;

        public override object Key { get; } = (plan, across, size);

        public override SKImage Paint(SKSizeI pixels)
        {
            var scale = pixels.Width / across;
            using var land = LandscapePainter.Paint(plan, (int)MathF.Ceiling(LandscapePainter.Width * scale), (int)MathF.Ceiling(LandscapePainter.Height * scale));
            using var cut = SKSurface.Create(land.Info.WithSize(pixels.Width, pixels.Height));
            cut.Canvas.DrawImage(land, (pixels.Width - land.Width) / 2, MathF.Round(pixels.Height / 2f - MiddleY * scale), SKSamplingOptions.Default);
            return cut.Snapshot();
        }

        protected override SKRect Measure() => SKRect.Create(size.X, size.Y);
    }
}
