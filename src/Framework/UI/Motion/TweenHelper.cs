using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Animations that the screens have in common. Seconds are those of the game's own time unless it says otherwise.</summary>
public static class TweenHelper
{
    private const float PopOutSeconds = 0.33f;

    /// <summary>Writes a text letter by letter; nothing for an empty one.</summary>
    public static Tween? DoText(Text? label, string text, float speed)
    {
        if (label == null || text.Length == 0) return null;
        label.Value = "";
        return Tween.Int(0, text.Length, text.Length * speed, count => label.Value = text[..count]).SetTarget(label);
    }

    /// <summary>Counts a number up or down.</summary>
    public static Tween DoNum(Text label, int curScore, int targetScore, Action? callback = null, float time = 0.2f) =>
        Tween.Int(curScore, targetScore, time, score => label.Value = Figures.Write(score))
            .SetTarget(label).OnComplete(() => callback?.Invoke());

    public static Tween DoBreathAlpha(Graphic image, float dstValue, float duration, int loop = -1) =>
        image.FadeTo(dstValue, duration).SetLoops(loop, LoopKind.Yoyo);

    public static Tween DoBreathScale(Node node, float dstValue, float duration, int loop = -1) =>
        node.ScaleTo(dstValue, duration).SetLoops(loop, LoopKind.Yoyo);

    public static Tween DoScale(Node node, float dstValue, float duration) => node.ScaleTo(dstValue, duration);

    public static Tween DoScaleFromTo(Node node, float orgValue, float dstValue, float duration)
    {
        node.Scale = new(orgValue);
        return node.ScaleTo(dstValue, duration);
    }

    /// <summary>Lets something pop in, or shrink away, which always takes the same time and gives no tween.</summary>
    public static Tween? DoPopAnim(Node node, bool show, float duration, Action? callback = null)
    {
        if (!show)
        {
            node.ScaleTo(0.3f, PopOutSeconds).SetEase(Ease.InBack).OnComplete(() => callback?.Invoke());
            return null;
        }
        node.Scale = new(0.5f);
        return node.ScaleTo(1, duration).SetEase(Ease.OutBack).OnComplete(() => callback?.Invoke());
    }

    public static Tween DoFloat(float from, float to, float duration, Action<float> callback) => Tween.Float(from, to, duration, callback);

    public static Tween DoMoveTo(Node node, Vector2 position, float time) => node.MoveTo(position, time);

    public static Tween DoMoveFromTo(Node node, Vector2 from, Vector2 to, float time)
    {
        node.Position = from;
        return node.MoveTo(to, time);
    }

    public static Tween DoLocalMoveFromTo(Node node, Vector2 from, Vector2 to, float time)
    {
        node.LocalPosition = from;
        return node.MoveLocalTo(to, time);
    }

    public static Tween DoScrollHorizontal(ScrollView view, float endValue, float duration) =>
        Tween.Float(() => view.HorizontalPosition, endValue, duration, value => view.HorizontalPosition = value).SetTarget(view);

    public static Tween DoScrollVertical(ScrollView view, float endValue, float duration) =>
        Tween.Float(() => view.VerticalPosition, endValue, duration, value => view.VerticalPosition = value).SetTarget(view);

    public static Sequence DoSequence() => new();

    /// <summary>Leaves its start flat, rises late and ends at the end.</summary>
    public static Sequence DoBezierMove(Node node, Vector2 start, Vector2 end, int segment, float delay, float time, float delta)
    {
        var way = end - start;
        return DoBezierMove(node, start, start + way * new Vector2(0.5f, 0.125f), new(end.X, start.Y + 0.6f * way.Y), end, segment, delay, time, delta);
    }

    /// <summary>Moves along a curve in straight legs, each shorter in time than the one before by <paramref name="delta"/>.</summary>
    public static Sequence DoBezierMove(
        Node node, Vector2 start, Vector2 control1, Vector2 control2, Vector2 end, int segment, float delay, float time, float delta)
    {
        var sequence = new Sequence();
        var points = BezierHelper.Get3OrderPoints(new(start, 0), new(control1, 0), new(control2, 0), new(end, 0), segment);
        for (var i = 0; i < points.Length; i++)
            sequence.Append(node.MoveTo(new(points[i].X, points[i].Y), Math.Max(0, time / segment - i * delta)).SetEase(Ease.Linear));
        sequence.SetDelay(delay);
        return sequence;
    }

    /// <summary>Calls an action once, unless the linked node is destroyed before.</summary>
    public static Tween Delay(float time, Action? action, Node? link = null) => Tween.Delay(time, action).BindTo(link);

    /// <summary>Calls an action again and again in real time: the ticker of countdowns. Without a limit it runs as long as the linked node.</summary>
    public static Tween AddTimer(int loop, float intervalTime, Action? action, Node? link = null, bool isImmeExecute = true)
    {
        if (isImmeExecute) action?.Invoke();
        return Tween.Delay(intervalTime).SetUnscaled().SetLoops(loop).OnStep(() => action?.Invoke()).BindTo(link);
    }
}
