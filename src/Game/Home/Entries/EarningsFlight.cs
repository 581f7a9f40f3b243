using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows what the player brought home: it appears over the land, is multiplied there if it was, and flies to its tile.</summary>
public sealed class EarningsFlight : MyBehaviour
{
    public const float CountSeconds = 0.3f;

    private const float AppearSeconds = 0.25f;
    private const float MultiplySeconds = 0.4f;
    private const float FlySeconds = 0.5f;
    private const string LandSound = "sound_3_3";
    private const string MultiplySound = "sound_26";

    [Bound("Picture")] private readonly Image picture = null!;
    [Bound("Picture/Number")] private readonly MyText number = null!;

    /// <summary>The seconds until all of it has been counted.</summary>
    /// <param name="target">Where it lands and knocks.</param>
    public float Play(string sprite, Earnings.Gain gain, Node target, Action landed)
    {
        var node = picture.Node;
        node.KillTweens();
        node.Active = true;
        node.AnchoredPosition = default;
        picture.SpriteName = sprite;
        number.Value = Figures.WriteTimes(gain.Count / gain.Multiple);

        var flight = new Sequence();
        node.Scale = new(0.3f);
        flight.Append(node.ScaleTo(1, AppearSeconds).SetEase(Ease.OutBack));
        if (gain.Multiple > 1)
        {
            flight.AppendInterval(MultiplySeconds / 2);
            flight.AppendCall(() =>
            {
                AudioHelper.PlaySoundByName(MultiplySound);
                number.Value = Figures.WriteTimes(gain.Count);
            });
            flight.AppendInterval(MultiplySeconds / 2);
        }
        flight.AppendInterval(AppearSeconds);
        // The tile may still be sliding in, so its place is asked for on the way.
        var start = node.Position;
        flight.Append(Tween.Float(0, 1, FlySeconds, way => node.Position = Vector2.Lerp(start, target.Position, way)).SetEase(Ease.InQuad));
        flight.Join(node.ScaleTo(0.6f, FlySeconds).SetEase(Ease.InQuad));
        flight.AppendCall(() => Land(target, landed));
        flight.BindTo(node);
        return (gain.Multiple > 1 ? MultiplySeconds : 0) + 2 * AppearSeconds + FlySeconds + CountSeconds;
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private void Land(Node target, Action landed)
    {
        picture.Node.Active = false;
        AudioHelper.PlaySoundByName(LandSound);
        landed();
        target.KillTweens();
        var knock = new Sequence();
        foreach (var size in new[] { 1.05f, 0.95f, 1 }) knock.Append(target.ScaleTo(size, 0.1f));
        knock.BindTo(target);
    }
}
