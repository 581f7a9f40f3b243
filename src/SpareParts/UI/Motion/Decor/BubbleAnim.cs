using System.Runtime.CompilerServices;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Motion of things that are soft as a bubble. Each starts from the size that the node has.</summary>
public static class BubbleAnim
{
    private const float WobbleStrength = 0.1f;
    private static readonly EaseCurve Springy = new(Ease.OutElastic, 0.1f, 0.3f);
    private static readonly ConditionalWeakTable<object, Dictionary<string, Tween>> Named = [];

    /// <summary>Lets a tween take the place of the one that a thing has under that name.</summary>
    /// <param name="complate">The one before jumps to its end instead of stopping where it is.</param>
    public static void playTweenToTarget(object obj, Tween tween, string name, bool complate)
    {
        var tweens = Named.GetOrCreateValue(obj);
        if (tweens.GetValueOrDefault(name) is { IsActive: true } before && before != tween) before.Kill(complate);
        tweens[name] = tween;
    }

    public static Sequence PlayPopAction(Node node, float duration)
    {
        var size = node.Scale;
        return new Sequence().Append(node.ScaleTo(size * 1.2f, duration * 0.6f)).Append(node.ScaleTo(size, duration * 0.4f));
    }

    /// <summary>Width and height breathe against each other and calm down.</summary>
    /// <param name="circle">Half turns of the breath.</param>
    public static Tween PlayBubbleAction(Node node, float duration, float circle, int loop)
    {
        var size = node.Scale;
        return Tween.Float(0, 1, duration, share =>
        {
            var by = MathF.Sin(share * circle * MathF.PI) * WobbleStrength * (1 - share);
            node.Scale = new(size.X + by, size.Y - by);
        }).SetLoops(loop).SetTarget(node).BindTo(node);
    }

    public static Tween PlayBubbleAction2(Node node, float duration, float delay, int loop)
    {
        var size = node.Scale;
        return new Sequence().AppendInterval(delay)
            .Append(node.ScaleTo(size * 1.1f, duration).SetEase(Springy)).Append(node.ScaleTo(size, duration).SetEase(Springy))
            .SetLoops(loop).BindTo(node);
    }

    public static Tween PlayBreathEffect(Node node, float duration, int loop)
    {
        var size = node.Scale;
        node.Scale = size * 0.9f;
        return new Sequence()
            .Append(node.ScaleTo(size * 1.1f, duration).SetEase(Ease.InOutSine)).AppendInterval(duration * 0.2f)
            .Append(node.ScaleTo(size * 0.9f, duration).SetEase(Ease.InOutSine)).SetLoops(loop).BindTo(node);
    }
}
