namespace MainGame;

/// <summary>Where and how a kind of card writes its letter and points. Measured in the card's box of 126 x 170, y downwards.</summary>
public sealed record CardLettering
{
    private const string Ink = "ink";

    public static readonly CardLettering None = new();
    public static readonly CardLettering Plain = new();

    /// <summary>Raised a little, over an emblem in the lower corner.</summary>
    public static readonly CardLettering OverEmblem = new() { BaseLine = 102 };

    public static readonly CardLettering Lock = new() { BaseLine = 80, Share = 0.84f, Color = "#64738A", ShowsScore = false };
    public static readonly CardLettering Seal = new() { BaseLine = 84, Share = 0.86f, ShowsScore = false, NoteX = 63, NoteBaseLine = 132, NoteSize = 31 };
    public static readonly CardLettering Multiplier = OverEmblem with { NoteX = 35, NoteBaseLine = 147, NoteSize = 33 };
    public static readonly CardLettering Slot = new() { BaseLine = 107, ScoreColor = "white" };
    public static readonly CardLettering Head = new() { X = 74, Share = 0.92f, PairShare = 0.8f, ScoreX = 112, ScoreBaseLine = 147 };
    public static readonly CardLettering Golden = new() { Color = "#6A3D04", ScoreColor = "#7E4A06" };
    public static readonly CardLettering Silver = new() { Color = "#33445C", ScoreColor = "#4E5F78" };
    public static readonly CardLettering Extra = new() { ScoreColor = "#9A5A16" };
    public static readonly CardLettering Mirror = new() { Color = "white", ScoreColor = "#FFEF00", IsOutlined = true };

    /// <summary>Behind a shut shutter, through which the letter can still be guessed.</summary>
    public static readonly CardLettering Shut = new() { GhostColor = "#5A3012/0.34" };

    public float X { get; private init; } = 63;

    public float BaseLine { get; private init; } = 109;

    /// <summary>The letter's size, as a share of that on a plain card.</summary>
    public float Share { get; private init; } = 1;

    /// <summary>What is left of that size for the two letters of "QU".</summary>
    public float PairShare { get; private init; } = 1;

    public string Color { get; private init; } = Ink;

    /// <summary>The letter is written once more over everything, in this colour.</summary>
    public string? GhostColor { get; private init; }

    public bool IsOutlined { get; private init; }

    public bool ShowsScore { get; private init; } = true;

    /// <summary>The right end of the points.</summary>
    public float ScoreX { get; private init; } = 113;

    public float ScoreBaseLine { get; private init; } = 148;

    public string ScoreColor { get; private init; } = "score";

    public float NoteX { get; private init; }

    public float NoteBaseLine { get; private init; }

    public float NoteSize { get; private init; }
}
