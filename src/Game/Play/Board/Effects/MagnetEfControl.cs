/*
 * Shows the pull between two magnet cards while the partner travels. Pull hangs the field on the
 * partner and hands both cards to SetTarget, which builds the lights and sparks once and restarts
 * their clock. OnLateFrame then lays them out between the places where the cards are now, until
 * the delay in Pull destroys the field and Snap plays a burst on each card.
 */
using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>The field between two magnet cards: a light at each end, and sparks that run along its lines to the one that pulls.</summary>
public sealed class MagnetEfControl : MyBehaviour
{
    /// <summary>So long the partner holds out before it follows.</summary>
    public const float PullSeconds = 0.1f;

    private const int Lines = 3, SparksInLine = 11;
    private const float LineGap = 70, StepsASecond = 14, ClosingSeconds = 1;
    private const string Light = "#FFC53A", North = "#FF5A4F", South = "#3FA4F0";

    private static readonly string[] LineColors = [North, Light, South];
    private static readonly CardEffect Closing = CardEffect.Pop("magnet_ef2", Light);

    private readonly List<Node> sparks = [];
    private Node? magnetRoot1, magnetRoot2;
    private Node effectRoot1 = null!, effectRoot2 = null!;
    private float startedAt;

    /// <summary>Joins the two until the second has arrived; then they snap together.</summary>
    internal static void Pull(CardMono first, CardMono partner)
    {
        var field = new Node("Magnet_Effect", partner.Effect);
        field.Add<MagnetEfControl>().SetTarget(first.Special, partner.Special);
        partner.PlayShakeAnim(PullSeconds / 2, angle: 8, times: 1);
        Tween.Delay(PullSeconds + CardMono.MoveSeconds, () =>
        {
            field.Destroy();
            Snap(first);
            Snap(partner);
        }).BindTo(field);
    }

    /// <summary>Begins anew between two cards.</summary>
    public void SetTarget(Node magnetRoot1, Node magnetRoot2)
    {
        if (sparks.Count == 0) Build();
        (this.magnetRoot1, this.magnetRoot2) = (magnetRoot1, magnetRoot2);
        startedAt = Engine.Current.Clock.Time;
    }

    protected override void OnLateFrame()
    {
        if (sparks.Count == 0) return;
        // Both ends must be alive; otherwise the first light is hidden, and with it the other
        // light and the sparks, which are its children.
        effectRoot1.Active = magnetRoot1 is { IsAlive: true } && magnetRoot2 is { IsAlive: true };
        if (!effectRoot1.Active) return;
        var (to, from) = (magnetRoot1!.ToWorldPoint(CardEffect.Emblem), magnetRoot2!.ToWorldPoint(CardEffect.Emblem));
        (effectRoot1.Position, effectRoot2.Position) = (to, from);
        var way = to - from;
        // Square to the way, of length 1 from 210 units on and shorter below that, so the lines
        // draw together as the cards meet: at 105 the outer ones bulge 35 instead of 70. The floor
        // also avoids a division by zero when both cards are on one spot.
        var side = new Vector2(-way.Y, way.X) / Math.Max(way.Length(), 3 * LineGap);
        var step = (Engine.Current.Clock.Time - startedAt) * StepsASecond % 1;
        for (var i = 0; i < sparks.Count; i++)
        {
            // Whole-number division gives the row, 0 to 10: spark 7 at step 0.5 is in row 2, at
            // 2.5 / 11 of the way. When step falls back to 0, a row stands where the next one
            // began, so the flow does not jump.
            var share = (i / Lines + step) / SparksInLine;
            var bulge = MathF.Sin(MathF.PI * share);
            sparks[i].Position = from + way * share + side * ((i % Lines - Lines / 2) * LineGap * bulge);
            sparks[i].Scale = new(0.5f + 0.5f * bulge);
        }
    }

    private static void Snap(CardMono view)
    {
        // A card that was put back during the pull gets no burst.
        if (!view.IsAlive || !view.card.selected) return;
        var burst = Closing.AddTo(view.Effect);
        burst.Play();
        Tween.Delay(ClosingSeconds, burst.Node.Destroy).BindTo(burst.Node);
    }

    private static Node AddLight(Node parent, string sprite, float size, string color)
    {
        var node = new Node(sprite, parent) { Size = new(size) };
        node.Add(new Image { SpriteName = sprite, Tint = Styles.Color(color), TakesTaps = false });
        return node;
    }

    private void Build()
    {
        effectRoot1 = AddLight(Node, "wave-ring", 130, Light);
        effectRoot2 = AddLight(effectRoot1, "wave-ring", 130, Light);
        for (var i = 0; i < Lines * SparksInLine; i++) sparks.Add(AddLight(effectRoot1, "spark", 68, LineColors[i % Lines]));
    }
}
