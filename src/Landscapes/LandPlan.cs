namespace Cardwise.Landscapes;

/// <summary>
/// What a landscape shows. Only the name is needed: it decides, the same way every time, whatever is left open.
/// Names that the painter does not know count as left open.
/// </summary>
public sealed record LandPlan(string Name)
{
    /// <summary>coast, islands, mountains, snow, country, blossom, desert, canyon, savanna, jungle, city or oldtown.</summary>
    public string? Theme { get; init; }

    /// <summary>dawn, day, golden, sunset, dusk or night. Another time shows the same land in another light.</summary>
    public string? Time { get; init; }

    /// <summary>0 headland or fields, 1 valley with a river, 2 open sea with an island, 3 a row of houses, 4 a park or square that leads to the landmark.</summary>
    public int Composition { get; init; }

    /// <summary>The name of the landmark, or of a place that draws all of its ground itself; "none" for a land without one.</summary>
    public string? Landmark { get; init; }

    /// <summary>Other numbers give other lands of the same name.</summary>
    public int Seed { get; init; }

    /// <summary>Another far silhouette than the theme's: hills, alps, karst, mesa or skyline.</summary>
    public string? Back { get; init; }

    /// <summary>Other plants than the theme's, the common one first: pine, cypress, round, bush, palm, acacia, cactus or blossom.</summary>
    public string? Plants { get; init; }

    /// <summary>What leads to the landmark in a park: pool, road or lawn.</summary>
    public string? Axis { get; init; }

    /// <summary>Other houses than the theme's: gable, pastel, chalet, wood, adobe, white, brick or clay; "none" for trees in their place.</summary>
    public string? Houses { get; init; }

    public VolcanoKind Volcano { get; init; }

    /// <summary>Northern lights.</summary>
    public bool Aurora { get; init; }

    /// <summary>Hot-air balloons may show where the light allows them.</summary>
    public bool Balloons { get; init; } = true;

    /// <summary>The place of the sun across the picture, 0 to 1.</summary>
    public double? Sun { get; init; }

    /// <summary>The height of the horizon, 0 at the top to 1 at the bottom.</summary>
    public double? Horizon { get; init; }

    /// <summary>The place of the landmark across the picture, 0 to 1.</summary>
    public double? LandmarkX { get; init; }

    /// <summary>The size of the landmark, 1 where it shall be the first thing one sees.</summary>
    public double LandmarkSize { get; init; } = 1;

    /// <summary>The place of the highest peak across the picture, 0 to 1.</summary>
    public double? HighPeak { get; init; }

    /// <summary>The number of far ranges.</summary>
    public int? Ranges { get; init; }
}
