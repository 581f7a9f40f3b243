namespace Cardwise.Host;

/// <summary>Where things stand in a space that is larger than they are.</summary>
public enum Alignment
{
    UpperLeft, UpperMiddle, UpperRight,
    MiddleLeft, Middle, MiddleRight,
    LowerLeft, LowerMiddle, LowerRight,
}
