namespace Cardwise.Landscapes;

/// <summary>A time of day: the colours of its sky and what its light does to everything below.</summary>
internal sealed record Hour
{
    /// <summary>From the top of the picture to the horizon.</summary>
    public required Tone[] Sky { get; init; }

    public required Tone Sun { get; init; }

    public required Tone Glow { get; init; }

    /// <summary>What far things fade into.</summary>
    public required Tone Haze { get; init; }

    /// <summary>Red, green and blue of the light.</summary>
    public required (double Red, double Green, double Blue) Light { get; init; }

    public required Tone Ambient { get; init; }

    public required double AmbientWeight { get; init; }

    public required Tone Cloud { get; init; }

    public required Tone Shade { get; init; }

    /// <summary>What sides towards the sun take on.</summary>
    public required Tone Lit { get; init; }

    /// <summary>How bright lamps and windows shine, 0 for not at all.</summary>
    public double Lamps { get; init; }

    /// <summary>Sun or moon stand high instead of near the horizon.</summary>
    public bool HighSun { get; init; }

    public bool IsNight => Lamps == 1;

    /// <summary>All hours by name, in the order of a random choice.</summary>
    public static OrderedDictionary<string, Hour> All { get; } = new()
    {
        ["dawn"] = new()
        {
            Sky = [0x6C86C6, 0xA9A9DA, 0xF2C3C4, 0xFFE3C2], Sun = 0xFFF4DA, Glow = 0xFFD9B0, Haze = 0xF3CFC6,
            Light = (1.02, .93, .92), Ambient = 0x5F78B8, AmbientWeight = .16,
            Cloud = 0xFFE9E0, Shade = 0x33518C, Lit = 0xFFE6C8,
        },
        ["day"] = new()
        {
            Sky = [0x2F8FD3, 0x63B7E6, 0xA8DBF0, 0xE6F4EA], Sun = 0xFFFDF0, Glow = 0xFFF7D2, Haze = 0xC9E7EC,
            Light = (1, 1, 1), Ambient = 0x2E7FB0, AmbientWeight = .04,
            Cloud = 0xFFFFFF, Shade = 0x0F4C70, Lit = 0xFFFBE0, HighSun = true,
        },
        ["golden"] = new()
        {
            Sky = [0x4C9CC4, 0x93C6C9, 0xF4DDA6, 0xFFCB84], Sun = 0xFFF6D8, Glow = 0xFFD68A, Haze = 0xFBD9A6,
            Light = (1.10, 1, .74), Ambient = 0xD08A2C, AmbientWeight = .05,
            Cloud = 0xFFF0D2, Shade = 0x1F5560, Lit = 0xFFE9A8,
        },
        ["sunset"] = new()
        {
            Sky = [0x4A4796, 0xA45B9F, 0xF2857A, 0xFFC078], Sun = 0xFFF0C4, Glow = 0xFFB778, Haze = 0xF5A086,
            Light = (1, .70, .74), Ambient = 0x7C3076, AmbientWeight = .42,
            Cloud = 0xFFB4A0, Shade = 0x45205E, Lit = 0xFFC994, Lamps = .5,
        },
        ["dusk"] = new()
        {
            Sky = [0x222C66, 0x4B4E9C, 0x9A78BC, 0xF4B3A8], Sun = 0xFFE9D6, Glow = 0xE9A6B4, Haze = 0x9C8AC4,
            Light = (.56, .62, .92), Ambient = 0x33409C, AmbientWeight = .44,
            Cloud = 0xB79AD0, Shade = 0x1A2468, Lit = 0xD9B4DC, Lamps = .9,
        },
        ["night"] = new()
        {
            Sky = [0x0B1A44, 0x16346F, 0x2F5E9C, 0x78A6CC], Sun = 0xFFFBEA, Glow = 0xA9CBE8, Haze = 0x4C7AAE,
            Light = (.34, .56, .80), Ambient = 0x12407E, AmbientWeight = .34,
            Cloud = 0x4A74AA, Shade = 0x071A40, Lit = 0xA8CBEA, Lamps = 1, HighSun = true,
        },
    };
}
