namespace Cardwise.Boards;

/// <summary>How the valleys and crests of a relief run through a figure.</summary>
internal enum Run
{
    /// <summary>From side to side.</summary>
    Level,

    /// <summary>Down to the middle.</summary>
    Smile,

    /// <summary>Up to the middle.</summary>
    Frown,

    /// <summary>Around the middle.</summary>
    Rings,
}
