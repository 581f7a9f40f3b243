namespace Cardwise.Landscapes;

/// <summary>An opaque colour, written as 0xRRGGBB.</summary>
internal readonly record struct Tone(byte Red, byte Green, byte Blue)
{
    public static implicit operator Tone(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    /// <summary>The colour on the way from one to another: 0 is <paramref name="from"/>, 1 is <paramref name="to"/>.</summary>
    public static Tone Mix(Tone from, Tone to, double part) => new(
        Round(from.Red + (to.Red - from.Red) * part),
        Round(from.Green + (to.Green - from.Green) * part),
        Round(from.Blue + (to.Blue - from.Blue) * part));

    /// <summary>The colour under a coloured light.</summary>
    public Tone Under(double red, double green, double blue) => new(Round(Red * red), Round(Green * green), Round(Blue * blue));

    private static byte Round(double value) => (byte)Math.Clamp(Math.Floor(value + .5), 0, 255);
}
