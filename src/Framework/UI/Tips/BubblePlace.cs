namespace ZendaFramework;

/// <summary>Keeps a bubble inside the window.</summary>
public static class BubblePlace
{
    /// <summary>How far a bubble must move towards the middle to end at the side of its room.</summary>
    /// <param name="x">Where it points, from the middle of the room.</param>
    public static float ShiftIntoView(float x, float width, float roomWidth)
    {
        var missing = width / 2 - (roomWidth / 2 - MathF.Abs(x));
        return missing <= 0 ? 0 : x > 0 ? -missing : missing;
    }
}
