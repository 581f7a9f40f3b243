using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>Sparks that belong to a kind of card.</summary>
/// <param name="Place">Where they come from, seen from the card's middle.</param>
internal sealed record CardEffect(string Name, EffectMoment Moment, ParticleStyle Style, Vector2 Place = default)
{
    /// <summary>The lower corner, where keys, magnets and hearts have their emblem.</summary>
    public static readonly Vector2 Emblem = new(-29, -51);

    /// <summary>A few stars that wink one after the other.</summary>
    public static CardEffect Glint(string name, string color, Vector2 area, Vector2 place = default) => new(name, EffectMoment.Idle, new()
    {
        Sprite = "twinkle", Burst = 1, Rate = 6, Duration = 0.4f, MostAtOnce = 4, Lifetime = new(0.5f, 0.6f), Shape = EmissionShape.Ring, ShapeSize = area,
        Speed = new(4, 16), Size = new(60, 84), EndSize = 0.3f, Spin = new(60, 120), FollowsNode = true,
        Colors = new(new ColorStop(0, Styles.Color(color).Fade(0)), new ColorStop(0.2f, Styles.Color(color)), new ColorStop(0.7f, Styles.Color(color)), new ColorStop(1, Styles.Color(color).Fade(0))),
    }, place);

    /// <summary>A wreath that springs off the card's rim.</summary>
    public static CardEffect Pop(string name, string color, EffectMoment moment = EffectMoment.Landing, string sprite = "twinkle") => new(name, moment, CardBurst.Sparks with
    {
        Sprite = sprite, ShapeSize = new Vector2(130, 170), Speed = new(120, 280), Drag = 0.95f, Size = new(52, 88), Colors = CardBurst.Fading(color),
        Spin = sprite == "twinkle" ? CardBurst.Sparks.Spin : Vector2.Zero,
    });

    /// <summary>Motes that rise from the card's upper edge.</summary>
    public static CardEffect Rise(string name, string color, EffectMoment moment = EffectMoment.InTray, string sprite = "spark") => new(name, moment, new()
    {
        Sprite = sprite, Rate = 4, MostAtOnce = 8, Lifetime = new(0.8f, 1.2f), Shape = EmissionShape.Rectangle, ShapeSize = new Vector2(110, 20),
        Speed = new(50, 100), Spread = 30, Size = new(44, 66), EndSize = 0.6f, Colors = CardBurst.Fading(color),
    }, new(0, 76));

    public Particles AddTo(Node slot)
    {
        var node = new Node(Name, slot) { LocalPosition = Place };
        var sparks = node.Add(new Particles { Style = Style, PlaysAtOnce = false });
        if (Moment == EffectMoment.Idle) node.Add(new IdleBeat(sparks));
        return sparks;
    }
}
