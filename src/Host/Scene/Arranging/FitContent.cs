namespace Cardwise.Host;

/// <summary>Gives its node the size that its text, picture or group would like to have.</summary>
public sealed class FitContent : Arranger
{
    public bool FitsWidth { get; set; } = true;

    public bool FitsHeight { get; set; } = true;

    private protected override int State => HashCode.Combine(FitsWidth, FitsHeight, Wanted(0), Wanted(1), Node.Size);

    internal bool Fits(int axis) => axis == 0 ? FitsWidth : FitsHeight;

    internal override void Arrange(int axis)
    {
        if (!Fits(axis)) return;
        if (axis == 0) Node.Width = Wanted(0);
        else Node.Height = Wanted(1);
    }

    private float Wanted(int axis) => Fits(axis) ? Layout.Measure(Node, axis).Preferred : 0;
}
