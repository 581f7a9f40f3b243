namespace Cardwise.Host;

public enum ShapeForm
{
    /// <summary>A rectangle with rounded corners; with a radius of half its height a pill or a circle.</summary>
    Rounded,

    Ellipse,

    /// <summary>A sheet with round notches at both sides of its dividing lines.</summary>
    Ticket,

    /// <summary>Paper with small round bites all around.</summary>
    Stamp,

    /// <summary>The point of a bubble, pointing down.</summary>
    Beak,
}
