namespace Cardwise.Host;

/// <summary>
/// How many frames a second the window needs. A card game lies open for hours: what only idles along, a pointing hand or a
/// swaying tile, gets fewer frames once the player has left it alone.
/// </summary>
public sealed class Pace
{
    public const int Playing = 90, Resting = 30, Dozing = 15;

    /// <summary>Longer than anything that plays out after a tap without bringing a new screen.</summary>
    private const float SecondsToRest = 8;

    private const float SecondsToDoze = 60;

    /// <summary>So many new graphics in one frame are a screen that opens, not a digit of a clock.</summary>
    private const int ArrivalsOfNews = 8;

    private float leftAlone;

    public int FramesPerSecond => leftAlone < SecondsToRest ? Playing : leftAlone < SecondsToDoze ? Resting : Dozing;

    /// <summary>The player has moved the pointer, pressed a key or come back to the window.</summary>
    public void Wake() => leftAlone = 0;

    /// <param name="arrivals">Graphics that came into sight in this frame.</param>
    public void Pass(float seconds, int arrivals) => leftAlone = arrivals >= ArrivalsOfNews ? 0 : leftAlone + seconds;
}
