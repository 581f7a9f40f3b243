using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A cloud that drifts across a band on a gentle wave, and begins at a side again when it has left.</summary>
public sealed class CloudAnim : Component
{
    private const float SlowestSpeed = 30;
    private const float LowestWave = 15;

    private float home, baseY, speed, wave;

    /// <summary>Where it drifts, seen from the parent.</summary>
    public Rect Band { get; set; }

    /// <summary>The fastest it may be.</summary>
    public float SpeedX { get; set; } = 10;

    protected override void OnCreate()
    {
        home = Node.LocalPosition.Y;
        RollPath();
    }

    protected override void OnFrame()
    {
        var x = Node.LocalPosition.X + speed * Engine.Current.Clock.DeltaTime;
        if (x < Band.Min.X || x > Band.Max.X)
        {
            RollPath();
            x = speed < 0 ? Band.Max.X : Band.Min.X;
        }
        Node.LocalPosition = new(x, baseY + wave * MathF.Sin(x * 0.03f));
    }

    private void RollPath()
    {
        var isToLeft = RandomHelper.Range(0, 10) >= 6;
        speed = (int)RandomHelper.Range(SlowestSpeed, SpeedX) * (isToLeft ? -1 : 1);
        baseY = home + RandomHelper.Range(10, 100);
        wave = RandomHelper.Range(LowestWave, Band.Height);
    }
}
