using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>The small lights and bits that go with effects.</summary>
internal static class Flourish
{
    private static readonly ParticleStyle Landing = Bits("twinkle", 10, "#FFF0B0") with
    {
        ShapeSize = new Vector2(50), Lifetime = new(0.35f, 0.7f), Speed = new(140, 360), Gravity = Vector2.Zero,
    };

    /// <summary>Bits that are thrown up all at once from a wide ring.</summary>
    public static ParticleStyle Bits(string sprite, int count, string color) => new()
    {
        Colors = new(new ColorStop(0, Styles.Color(color)), new ColorStop(0.7f, Styles.Color(color)), new ColorStop(1, Styles.Color(color).Fade(0))),
        Sprite = sprite, Rate = 0, Burst = count, Duration = 0.1f, Lifetime = new(0.7f, 1.5f), Shape = EmissionShape.Ring, ShapeSize = new Vector2(420, 120),
        Speed = new(120, 520), Gravity = new(0, -420), Drag = 0.5f, Size = new(22, 52), EndSize = 0.5f, Spin = new(-260, 260),
    };

    /// <summary>Something has arrived here. The sparks last 0.7 seconds.</summary>
    public static void Sparkle(Node node)
    {
        var sparks = node.GetOrAdd<Particles>();
        (sparks.PlaysAtOnce, sparks.Style) = (false, Landing);
        sparks.Play();
    }

    public static void AddTrail(Node node, float width)
    {
        var trail = node.GetOrAdd<Trail>();
        (trail.Width, trail.EndWidth, trail.Seconds) = (width, 0.1f, 0.35f);
        trail.Colors = new(new ColorStop(0, Styles.Color("#FFF0B0/0.9")), new ColorStop(1, Styles.Color("#FFE27A/0")));
    }

    /// <summary>Brings a banner in, lets it stay and lifts it away; it is seen for that many seconds in all.</summary>
    public static async Task PopIn(Node banner, float seconds, float turn = 0)
    {
        const float comesSeconds = 0.3f, goesSeconds = 0.3f;
        var group = banner.GetOrAdd<Group>();
        var place = banner.LocalPosition;
        (group.Alpha, banner.Scale, banner.Rotation, banner.Active) = (1, new(0.4f), 4 * turn, true);
        banner.RotateTo(turn, comesSeconds).SetEase(Ease.OutBack);
        banner.ScaleTo(1, comesSeconds).SetEase(Ease.OutBack);
        await Wait.Seconds(seconds - goesSeconds, banner);
        group.FadeTo(0, goesSeconds);
        await banner.MoveLocalYTo(place.Y + 60, goesSeconds).SetEase(Ease.InQuad).Done;
        (banner.Active, banner.LocalPosition) = (false, place);
    }
}
