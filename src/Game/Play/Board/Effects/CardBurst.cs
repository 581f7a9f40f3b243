using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>Small pieces that fly off a card.</summary>
internal static class CardBurst
{
    /// <summary>A card breaks.</summary>
    public static readonly ParticleStyle Shards = new()
    {
        Sprite = "shard", Rate = 0, Burst = 16, Duration = 0.1f, Lifetime = new(0.5f, 0.9f), Speed = new(240, 620), Gravity = new(0, -1500),
        Size = new(18, 40), EndSize = 0.4f, Spin = new(-500, 500),
    };

    /// <summary>Something opens.</summary>
    public static readonly ParticleStyle Sparks = new()
    {
        Sprite = "twinkle", Rate = 0, Burst = 12, Duration = 0.1f, Lifetime = new(0.4f, 0.8f), Shape = EmissionShape.Ring, ShapeSize = new Vector2(90, 120),
        Speed = new(60, 240), Drag = 0.8f, Size = new(20, 46), EndSize = 0.2f, Spin = new(-90, 90),
        Colors = Fading("#FFD75E"),
    };

    /// <summary>Flashes up pale, takes on the colour and fades.</summary>
    public static Gradient Fading(string color) =>
        new(new ColorStop(0, Styles.Color("#FFF6C8")), new ColorStop(0.25f, Styles.Color(color)), new ColorStop(0.7f, Styles.Color(color)), new ColorStop(1, Styles.Color(color).Fade(0)));

    /// <summary>Bursts where the node is, and outlives it.</summary>
    public static void Play(Node at, ParticleStyle style)
    {
        if (at.Parent == null) return;
        var node = new Node("Burst", at.Parent) { LocalPosition = at.LocalPosition, Size = Vector2.Zero };
        node.Add<Particles>().Style = style;
        Tween.Delay(style.Lifetime.Y + 0.2f, node.Destroy).BindTo(node);
    }
}
