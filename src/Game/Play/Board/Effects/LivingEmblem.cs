using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>An emblem that moves. It lies on the resting one of the card's picture and is never smaller, so it hides that.</summary>
internal static class LivingEmblem
{
    private static readonly Vector2 Card = new(GlobalVar.Width, GlobalVar.Height);
    private static readonly Vector2 Wax = new(0, -36);

    private static readonly ParticleStyle Crumbs = CardBurst.Sparks with
    {
        Burst = 3, Rate = 7, Duration = 0, MostAtOnce = 10, ShapeSize = new Vector2(140, 110), Speed = new(60, 140), Size = new(44, 70),
    };

    /// <summary>Beats twice and rests.</summary>
    public static Node Heart(Node slot)
    {
        var heart = Add("SpecialCard_Love", slot, CardEffect.Emblem, new("card-heart-whole-over", CardLettering.None));
        new Sequence()
            .Append(heart.ScaleTo(1.55f, 0.11f)).Append(heart.ScaleTo(1.15f, 0.11f))
            .Append(heart.ScaleTo(1.4f, 0.11f)).Append(heart.ScaleTo(1, 0.55f))
            .SetLoops(-1).BindTo(heart);
        return heart;
    }

    /// <summary>The envelope rattles as if something wanted out.</summary>
    public static Node Seal(Node slot, string note)
    {
        var seal = Add("SpecialCard_Seal", slot, Wax, new("card-seal-over", CardLettering.Seal, Note: note));
        seal.Add(new Particles { Style = Crumbs });
        seal.ScaleTo(1.14f, 0.2f).SetEase(Ease.OutBack);
        new Sequence()
            .Append(seal.RotateTo(7, 0.07f)).Append(seal.RotateTo(-7, 0.12f))
            .Append(seal.RotateTo(5, 0.12f)).Append(seal.RotateTo(-3, 0.12f)).Append(seal.RotateTo(0, 0.5f))
            .SetLoops(-1).BindTo(seal);
        return seal;
    }

    /// <param name="middle">The point of the card that it turns and swells around.</param>
    private static Node Add(string name, Node slot, Vector2 middle, CardLook look)
    {
        var node = new Node(name, slot) { LocalPosition = middle };
        new Node("Picture", node) { Size = Card, LocalPosition = -middle }.Add(new LetterCard { Look = look with { IsFlat = true }, TakesTaps = false });
        return node;
    }
}
