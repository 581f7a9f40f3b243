namespace Cardwise.Landscapes;

/// <summary>A kind of country: its grounds, its far silhouette, its plants and the landmarks that suit it.</summary>
internal sealed record Theme
{
    public required Tone Far { get; init; }

    public required Tone Middle { get; init; }

    public required Tone Near { get; init; }

    public Tone? Water { get; init; }

    public Tone? Sand { get; init; }

    public Tone? Road { get; init; }

    /// <summary>Small flowers in the grass.</summary>
    public Tone? Petal { get; init; }

    /// <summary>The colour of the trees where it is not that of the ground.</summary>
    public Tone? Bloom { get; init; }

    /// <summary>Warm grounds get warm shadows.</summary>
    public Tone? Shade { get; init; }

    /// <summary>The far silhouette: a name of <see cref="Ranges"/>.</summary>
    public required string Back { get; init; }

    /// <summary>The common plant first, the rare one last.</summary>
    public required string[] Plants { get; init; }

    public required string[] Landmarks { get; init; }

    /// <summary>Landmarks that the compositions with an island, a valley or a quay may choose as well.</summary>
    public string[] MoreLandmarks { get; init; } = [];

    public required Fronts Fronts { get; init; }

    public bool Snow { get; init; }

    public bool Dunes { get; init; }

    public bool Terraces { get; init; }

    /// <summary>Fields in rows, hedges on the slopes.</summary>
    public bool Farmland { get; init; }

    /// <summary>How many boats sail by; without a number one or two.</summary>
    public int? Boats { get; init; }

    public double PlantHeight { get; init; } = 58;

    /// <summary>All themes by name, in the order of a random choice.</summary>
    public static OrderedDictionary<string, Theme> All { get; } = new()
    {
        ["coast"] = new()
        {
            Far = 0x5E93B4, Middle = 0x4F9A86, Near = 0x3B8C62, Water = 0x1C8FB4, Petal = 0xFFE9A8, Back = "hills",
            Plants = ["pine", "bush"], Fronts = Fronts.Pastel,
            Landmarks = ["lighthouse", "village", "castle", "windmill"], MoreLandmarks = ["colossus", "whitetown"],
        },
        ["islands"] = new()
        {
            Far = 0x4E98B8, Middle = 0x3E9E7E, Near = 0x2E8F5E, Water = 0x14A0B8, Sand = 0xF6DDA6, Back = "karst",
            Plants = ["palm", "bush"], Fronts = Fronts.White, Boats = 3,
            Landmarks = ["boat"], MoreLandmarks = ["heads", "torii"],
        },
        ["mountains"] = new()
        {
            Far = 0x5F86B4, Middle = 0x3F7C86, Near = 0x2C6B58, Water = 0x3C8FB0, Back = "alps",
            Plants = ["pine"], Fronts = Fronts.Chalet,
            Landmarks = ["cabin", "castle", "farm"], MoreLandmarks = ["cathedral"],
        },
        ["snow"] = new()
        {
            Far = 0x8FB2D8, Middle = 0xBCD5EC, Near = 0xE6F1FA, Water = 0x7FB4D6, Back = "alps", Snow = true,
            Plants = ["pine"], Fronts = Fronts.Chalet, Boats = 0,
            Landmarks = ["cabin"], MoreLandmarks = ["cathedral", "needle"],
        },
        ["country"] = new()
        {
            Far = 0x7FA08C, Middle = 0x8DAA55, Near = 0x6B9A3E, Petal = 0xF0614E, Road = 0xF7E3B4, Back = "hills",
            Plants = ["cypress", "round"], Fronts = Fronts.Pastel, Farmland = true,
            Landmarks = ["farm", "windmill", "castle"], MoreLandmarks = ["irontower", "arena", "cathedral"],
        },
        ["blossom"] = new()
        {
            Far = 0x8C95C8, Middle = 0x8FB08A, Near = 0x6FA36A, Water = 0x6FB0CC, Bloom = 0xF59DB8, Petal = 0xFFD3DF, Back = "alps",
            Plants = ["blossom"], Fronts = Fronts.Wood,
            Landmarks = ["pagoda"], MoreLandmarks = ["torii"],
        },
        ["desert"] = new()
        {
            Far = 0xC98A72, Middle = 0xE0A063, Near = 0xD98A4A, Shade = 0x8E3B4C, Bloom = 0x4F8A48, Back = "mesa", Dunes = true,
            Plants = ["palm", "bush"], Fronts = Fronts.Adobe,
            Landmarks = ["pyramids", "domes"], MoreLandmarks = ["steppyramid"],
        },
        ["canyon"] = new()
        {
            Far = 0xC27F77, Middle = 0xC8694A, Near = 0xA94E3C, Water = 0x3E9DA8, Shade = 0x6A2C50, Back = "mesa",
            Plants = ["bush", "pine"], Fronts = Fronts.Adobe,
            Landmarks = ["arch"], MoreLandmarks = ["steppyramid"],
        },
        ["savanna"] = new()
        {
            Far = 0xA08CA0, Middle = 0xD9A24C, Near = 0xB98432, Shade = 0x7A4426, Back = "hills",
            Plants = ["acacia", "bush"], PlantHeight = 74, Fronts = Fronts.Adobe,
            Landmarks = ["balloons"],
        },
        ["jungle"] = new()
        {
            Far = 0x5E9E9C, Middle = 0x2F8A62, Near = 0x1B6E4C, Water = 0x3AA39A, Back = "karst", Terraces = true,
            Plants = ["palm", "round"], Fronts = Fronts.Wood,
            Landmarks = ["pagoda", "temple", "domes"], MoreLandmarks = ["goldspires", "steppyramid"],
        },
        ["city"] = new()
        {
            Far = 0x7F97C4, Middle = 0x6C94A0, Near = 0x4A8C68, Water = 0x3E86B4, Back = "skyline",
            Plants = ["round"], Fronts = Fronts.Gable,
            Landmarks = ["bridge", "wheel", "domes"], MoreLandmarks = ["clocktower", "needle", "irontower", "sails"],
        },
        ["oldtown"] = new()
        {
            Far = 0x8A9CC0, Middle = 0x7FA08A, Near = 0x5A8C62, Water = 0x3C93B0, Back = "hills",
            Plants = ["cypress", "round"], Fronts = Fronts.Pastel, Farmland = true,
            Landmarks = ["village", "domes", "temple"], MoreLandmarks = ["clocktower", "arena", "cathedral"],
        },
    };
}
