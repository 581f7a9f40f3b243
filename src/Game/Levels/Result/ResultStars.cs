/*
 * Shows three stars, either at rest through Show or one by one through Fall. Both work on the On
 * child of a star, with its scale and the alpha of its group, so Show can replace what a fall has
 * left half done. Fall changes only its own star.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The large stars of a result. New ones fall into their places.</summary>
public sealed class ResultStars : MyBehaviour
{
    private const float FallSeconds = 0.35f;
    private const float FallSize = 2.2f;

    /// <summary>
    /// All three stars share this style. With a rate of 0 the sparks come from the burst alone.
    /// </summary>
    private static readonly ParticleStyle Sparks = new()
    {
        Sprite = "twinkle", Rate = 0, Burst = 16, Duration = 0.1f, Lifetime = new(0.5f, 0.9f), Speed = new(240, 620), Drag = 0.85f,
        Size = new(26, 60), EndSize = 0.2f, Spin = new(-120, 120), Glows = true,
        Colors = new(new ColorStop(0, Styles.Color("#FFF6C8")), new ColorStop(1, Styles.Color("#FFD75E/0"))),
    };

    [Bound] private readonly Node star1 = null!, star2 = null!, star3 = null!;

    /// <summary>Shows stars at rest.</summary>
    public void Show(int count)
    {
        foreach (var (i, star) in new[] { star1, star2, star3 }.Index())
        {
            var earned = star.Find("On")!;
            // A fall may still be scaling this star, and it would overwrite the scale set below.
            earned.KillTweens();
            // The index starts at 0, so a count of 2 lights the first two stars, and 0 lights
            // none.
            earned.Active = i < count;
            earned.Scale = new(1);
            earned.GetOrAdd<Group>().Alpha = 1;
        }
    }

    /// <summary>A new star comes in; the task ends when it hits its place.</summary>
    public async Task Fall(int number)
    {
        // Numbers start at 1 here, and the sound name below uses the same number.
        var star = number switch { 1 => star1, 2 => star2, _ => star3 };
        var earned = star.Find("On")!;
        var group = earned.GetOrAdd<Group>();
        group.Alpha = 0;
        earned.Scale = new(FallSize);
        earned.Active = true;
        group.FadeTo(1, FallSeconds).SetEase(Ease.InCubic);
        // Fade and scale run side by side for the same time, so waiting for the scale is enough.
        // Sound, vibration and sparks then come at the moment of impact.
        await earned.ScaleTo(1, FallSeconds).SetEase(Ease.InCubic).Done;
        AudioHelper.PlaySound($"26_{number}");
        VibrateHelper.VibrateTest(1);
        var sparks = star.Find<Particles>("Sparks")!;
        sparks.Style = Sparks;
        sparks.Play();
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
