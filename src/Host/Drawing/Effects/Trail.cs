namespace Cardwise.Host;

/// <summary>A band along the way that the node has just taken.</summary>
public sealed class Trail : Graphic
{
    public Trail() => TakesTaps = false;

    /// <summary>How long the band stays behind the node.</summary>
    public float Seconds { get; set; } = 0.4f;

    public float Width { get; set; } = 20;

    /// <summary>Share of the width at the far end.</summary>
    public float EndWidth { get; set; }

    /// <summary>Colours from the node to the far end.</summary>
    public Gradient Colors { get; set; } = new(new ColorStop(0, Color.White), new ColorStop(1, Color.White.Fade(0)));

    /// <summary>Forgets the way taken so far; to be called when the node jumps.</summary>
    public void Clear() { }
}
