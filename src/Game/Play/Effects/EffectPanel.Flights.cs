using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What flies from one place of the screen to another.</remarks>
public sealed partial class EffectPanel
{
    /// <summary>By the numbers of the pairs of locks and keys.</summary>
    private static readonly string[] KeyColors = ["#FFD45E", "#6FC4F5", "#FF8F7A", "#8BDB6E"];

    private async Task NumFly(Vector2 position, string text)
    {
        var number = Take("Number", position + new Vector2(0, 50));
        number.Get<MyText>()!.Value = text;
        await number.MoveTo(number.Position + new Vector2(0, 100), 0.5f).Done;
        await number.GetOrAdd<Group>().FadeTo(0, 0.15f).Done;
        number.Destroy();
    }

    /// <summary>The key turns on its way, and opens the lock before it vanishes.</summary>
    private async Task KeyFly(int pair, Vector2 from, Vector2 to, Action? opens)
    {
        const float seconds = 0.6f;
        var key = Take("Key", from);
        key.Get<Image>()!.Tint = Styles.Color(KeyColors[(pair - 1) % KeyColors.Length]);
        AddTrail(key, 26);
        var side = MathF.Sign(to.X - from.X);
        key.RotateTo(375, seconds);
        key.ScaleTo(1.5f, seconds);
        await key.FollowPath([new(to.X + 80 * side, (from.Y + to.Y) / 2), to], seconds).Done;
        key.Rotation = 15;
        await key.RotateTo(-75, 0.22f).SetEase(Ease.InOutQuad).Done;
        opens?.Invoke();
        await key.ScaleTo(0, 0.2f).SetEase(Ease.InBack).Done;
        key.Destroy();
    }

    private async Task TrailFly(Vector2 from, Vector2 to, Action? landed)
    {
        var light = Take("Glow", from);
        AddTrail(light, 60);
        await light.FollowPath([Vector2.Lerp(from, to, 0.5f) + new Vector2(-90, 40), to], 0.5f).Done;
        await light.ScaleTo(2, 0.2f).Done;
        light.Destroy();
        landed?.Invoke();
    }

    private async Task WordFly(int count, Vector2 to)
    {
        for (var i = 0; i < count; i++)
        {
            FlyOne().Forget();
            await Wait.Seconds(0.2f, Node);
        }

        async Task FlyOne()
        {
            var word = Take("Word");
            var from = word.Position;
            AddTrail(word, 24);
            await word.FollowPath([new(from.X + 0.6f * (to.X - from.X), from.Y - 100), to], 0.75f).Done;
            VibrateHelper.VibrateTest(2);
            word.Destroy();
        }
    }

    private static void AddTrail(Node node, float width)
    {
        var trail = node.Add<Trail>();
        (trail.Width, trail.EndWidth, trail.Seconds) = (width, 0.1f, 0.35f);
        trail.Colors = new(new ColorStop(0, Styles.Color("#FFF0B0/0.9")), new ColorStop(1, Styles.Color("#FFE27A/0")));
    }
}
