using Cardwise.Host;

namespace MainGame;

/// <summary>Lets small lights come and go all over its node, for as long as something is celebrated there.</summary>
public sealed class Twinkles : MyBehaviour
{
    private static readonly ParticleStyle Style = new()
    {
        Sprite = "twinkle", Rate = 22, Shape = EmissionShape.Rectangle, Lifetime = new(0.7f, 1.5f), Speed = new(0, 30), Size = new(18, 62), EndSize = 0.3f, Spin = new(-20, 20),
        Colors = new(
            new ColorStop(0, Styles.Color("#FFF6C8/0")), new ColorStop(0.3f, Styles.Color("#FFF6C8")),
            new ColorStop(0.7f, Styles.Color("#FFD75E")), new ColorStop(1, Styles.Color("#FFD75E/0"))),
    };

    protected override void OnCreate() => Node.GetOrAdd<Particles>().Style = Style;
}
