/*
 * Turns a land number into a LandPlan, either read from a JSON file or worked out by arithmetic.
 * The first Get runs Read through the Lazy field, and later calls share the dictionary it
 * returned. Read deserializes the entries as NumberedPlan, and the Plan each one builds of itself
 * is what Get hands out.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cardwise.Landscapes;

/// <summary>The plans of the numbered lands, from <c>content/lands/lands.json</c>. A number that is not there gets a plan by rule.</summary>
public static class LandPlans
{
    private static readonly string[] Times = ["golden", "day", "dawn", "sunset", "day", "dusk", "golden", "night"];

    private static readonly JsonSerializerOptions Format = new()
    {
        PropertyNameCaseInsensitive = true,
        Converters = { new JsonStringEnumConverter() },
    };

    private static readonly Lazy<Dictionary<int, LandPlan>> Known = new(Read);

    public static LandPlan Get(int number)
    {
        if (Known.Value.TryGetValue(number, out var plan)) return plan;
        // Widening to long first keeps Math.Abs from overflowing on int.MinValue.
        var turn = Math.Abs((long)number);
        // Number 13 gives theme index (65 + 1) % Count and time 13 % 8 = 5, "dusk". The turn / 12
        // moves the theme on by one more after every twelve numbers.
        return new($"land-{number}") { Theme = Theme.All.GetAt((int)((5 * turn + turn / 12) % Theme.All.Count)).Key, Time = Times[turn % Times.Length] };
    }

    private static Dictionary<int, LandPlan> Read()
    {
        var path = PackageFolder.Combine("lands/lands.json");
        try
        {
            using var stream = File.OpenRead(path);
            var lands = JsonSerializer.Deserialize<NumberedPlan[]>(stream, Format) ?? [];
            // A duplicate Id makes ToDictionary throw ArgumentException, and the catch below then
            // gives up the whole list, not just that entry.
            return lands.ToDictionary(land => land.Id, land => land.Plan);
        }
        catch (Exception problem) when (problem is IOException or JsonException or ArgumentException)
        {
            HostLog.Error($"{path}: {problem.Message} All lands are painted by rule.");
            return [];
        }
    }

    private sealed record NumberedPlan(
        int Id, string Name, string? Theme, string? Time, int Composition, string? Landmark, string? Back, string? Plants,
        VolcanoKind Volcano, bool Aurora, string? Axis, string? Houses, bool Balloons, int? Ranges, double? Sun, double? HighPeak, double? LandmarkX, double? Horizon, int Seed)
    {
        /// <summary>
        /// LandmarkSize is not among the values copied, so it keeps its default of 1.
        /// </summary>
        public LandPlan Plan { get; } = new(Name)
        {
            Theme = Theme, Time = Time, Composition = Composition, Landmark = Landmark, Back = Back, Plants = Plants,
            Volcano = Volcano, Aurora = Aurora,
            Axis = Axis, Houses = Houses, Balloons = Balloons, Ranges = Ranges, Sun = Sun, HighPeak = HighPeak, LandmarkX = LandmarkX, Horizon = Horizon, Seed = Seed,
        };
    }
}
