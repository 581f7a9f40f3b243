using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>What a flying card leaves behind: a band of light and, for some kinds, bits that drift out of it.</summary>
internal sealed class CardTrail(string name, string color, string? sprite = "twinkle", float width = 96)
{
    /// <summary>After this time nothing of a trail is left.</summary>
    public const float FadeSeconds = 0.6f;

    /// <summary>That of every card without one of its own, on its way out of the game.</summary>
    public static readonly CardTrail Leaving = new("card_trail", "#FFE896", sprite: null, width: 46);

    private readonly Gradient band = new(new ColorStop(0, Styles.Color(color).Fade(0.85f)), new ColorStop(1, Styles.Color(color).Fade(0)));

    private readonly ParticleStyle? bits = sprite == null ? null : new()
    {
        Sprite = sprite, Rate = 90, MostAtOnce = 40, Lifetime = new(0.35f, FadeSeconds), Shape = EmissionShape.Disc, ShapeSize = new Vector2(130, 160),
        Speed = new(30, 140), Gravity = new(0, -240), Size = new(48, 84), EndSize = 0.3f, Colors = CardBurst.Fading(color),
    };

    public void AddTo(Node slot)
    {
        var node = new Node(name, slot);
        node.Add(new Trail { Width = width, EndWidth = 0.2f, Seconds = 0.3f, Colors = band });
        if (bits != null) node.Add(new Particles { Style = bits, PlaysAtOnce = false });
    }
}
