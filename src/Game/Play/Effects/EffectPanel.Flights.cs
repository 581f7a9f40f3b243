/*
 * Moves numbers, keys, light trails and words across the screen for the events that AddEvent
 * registers. Each flight takes or creates a node under flyRoot, awaits its tweens in turn, then
 * gives the node back or destroys it. Keys and trails report through a callback.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What flies from one place of the screen to another.</remarks>
public sealed partial class EffectPanel
{
    /// <summary>The way to a place that swings out beyond it first.</summary>
    private static Vector2 SwingPast(Vector2 from, Vector2 to, float beyond) => new(to.X + beyond * MathF.Sign(to.X - from.X), (from.Y + to.Y) / 2);

    private async Task OnNumFly(Vector2 position, string text)
    {
        var number = Take(EffectPool.Numbers, position + new Vector2(0, 50))!;
        number.Get<MyText>()!.Value = text;
        await number.MoveTo(number.Position + new Vector2(0, 100), 0.5f).Done;
        GiveBack(number);
    }

    /// <summary>The key comes to rest beside its lock, slides in and opens it in the middle of its turn.</summary>
    private async Task OnKeyFly(int pair, Vector2 from, Vector2 to, Action? opens)
    {
        const float seconds = 0.6f, slideSeconds = 0.12f, turnSeconds = 0.16f;
        if (Take(EffectPool.Keys, from) is not { } key)
        {
            // With no key pool there is nothing to show, yet the lock must still open, so the
            // callback runs at once.
            opens?.Invoke();
            return;
        }
        key.Get<Image>()!.SpriteName = $"key-{pair}";
        Flourish.AddTrail(key, 26);
        key.RotateTo(375, seconds);
        key.ScaleTo(1.5f, seconds);
        await key.FollowPath([SwingPast(from, to, 80), to + new Vector2(100, 35)], seconds).Done;
        await Wait.Seconds(0.1f, key);
        // The flight ended at 375 degrees, a full turn plus 15. Set to 15 it looks the same, and
        // the turn to -75 covers 90 degrees instead of 450.
        key.Rotation = 15;
        await key.MoveTo(to, slideSeconds).Done;
        await key.RotateTo(-75, turnSeconds).SetEase(Ease.InOutQuad).Done;
        opens?.Invoke();
        await key.ScaleTo(0, 0.35f).SetEase(Ease.InBack).Done;
        GiveBack(key);
    }

    private async Task OnPlayTrail(Vector2 from, Vector2 to, Action? landed)
    {
        var light = Create("EffectFlyTrail", from);
        Flourish.AddTrail(light, 60);
        await light.MoveTo(to, 0.5f).Done;
        await light.ScaleTo(2, 0.2f).Done;
        light.Destroy();
        landed?.Invoke();
    }

    private Task OnWordFly(int count, Vector2 to) => OneAfterAnother(count, 0.2f, async () =>
    {
        if (Take(EffectPool.Words) is not { } word) return;
        var from = word.Position;
        Flourish.AddTrail(word, 24);
        await word.FollowPath([new(from.X + 0.6f * (to.X - from.X), from.Y - 100), to], 0.75f).Done;
        VibrateHelper.VibrateTest(2);
        GiveBack(word);
    });

    /// <summary>
    /// Flights are started but not awaited, so the task ends one gap after the last start, whether
    /// or not that flight has landed: three flights 0.2 apart start at 0, 0.2 and 0.4, and it ends
    /// at 0.6.
    /// </summary>
    private async Task OneAfterAnother(int count, float gap, Func<Task> flight)
    {
        for (var i = 0; i < count; i++)
        {
            flight().Forget();
            await WaitForSeconds(gap);
        }
    }
}
