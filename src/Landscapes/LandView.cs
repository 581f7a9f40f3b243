namespace Cardwise.Landscapes;

/// <summary>How much of a land a picture shows.</summary>
public enum LandView
{
    /// <summary>All of it, for a screen to stand on.</summary>
    Whole,

    /// <summary>Out of focus and a little darker towards the foot, so that cards in front of it stay sharp.</summary>
    Soft,

    /// <summary>The band around the horizon with its landmark, for small pictures.</summary>
    Band,

    /// <summary>The same band without colour, for a land that is not open yet.</summary>
    LockedBand,
}
