/*
 * Builds tweens from a getter, an end value, a duration and a setter that writes to a node, group
 * or graphic. SetTarget ties each tween to the object it changes, and KillTweens ends them by node
 * through the engine's tweens. Methods for a single axis read the vector anew at each write and
 * replace one part of it, so two of them can move X and Y at the same time. Paths instead tween a
 * share of the way and let MotionPath turn it into a place.
 */
using System.Numerics;

namespace Cardwise.Host;

/// <summary>Tweens of what a node and its components show. Each ends silently when its node is destroyed.</summary>
public static class NodeMotion
{
    /// <summary>To a place in the world.</summary>
    public static Tween MoveTo(this Node node, Vector2 to, float seconds) =>
        Tween.Vector(() => node.Position, to, seconds, value => node.Position = value).SetTarget(node);

    /// <summary>
    /// Writes both axes at each step, so it and a single-axis tween of the local position on the
    /// same node would overwrite each other.
    /// </summary>
    public static Tween MoveLocalTo(this Node node, Vector2 to, float seconds) =>
        Tween.Vector(() => node.LocalPosition, to, seconds, value => node.LocalPosition = value).SetTarget(node);

    public static Tween MoveLocalXTo(this Node node, float to, float seconds) =>
        Tween.Float(() => node.LocalPosition.X, to, seconds, value => node.LocalPosition = node.LocalPosition with { X = value }).SetTarget(node);

    public static Tween MoveLocalYTo(this Node node, float to, float seconds) =>
        Tween.Float(() => node.LocalPosition.Y, to, seconds, value => node.LocalPosition = node.LocalPosition with { Y = value }).SetTarget(node);

    public static Tween MoveAnchoredXTo(this Node node, float to, float seconds) =>
        Tween.Float(() => node.AnchoredPosition.X, to, seconds, value => node.AnchoredPosition = node.AnchoredPosition with { X = value })
            .SetTarget(node);

    public static Tween MoveAnchoredYTo(this Node node, float to, float seconds) =>
        Tween.Float(() => node.AnchoredPosition.Y, to, seconds, value => node.AnchoredPosition = node.AnchoredPosition with { Y = value })
            .SetTarget(node);

    /// <summary>
    /// One number serves both axes: 2 becomes (2, 2).
    /// </summary>
    public static Tween ScaleTo(this Node node, float to, float seconds) => node.ScaleTo(new Vector2(to), seconds);

    public static Tween ScaleTo(this Node node, Vector2 to, float seconds) =>
        Tween.Vector(() => node.Scale, to, seconds, value => node.Scale = value).SetTarget(node);

    public static Tween ScaleXTo(this Node node, float to, float seconds) =>
        Tween.Float(() => node.Scale.X, to, seconds, value => node.Scale = node.Scale with { X = value }).SetTarget(node);

    /// <summary>To an absolute turn in degrees: from 0 to 720 it turns twice.</summary>
    public static Tween RotateTo(this Node node, float to, float seconds) =>
        Tween.Float(() => node.Rotation, to, seconds, value => node.Rotation = value).SetTarget(node);

    public static Tween SizeTo(this Node node, Vector2 to, float seconds) =>
        Tween.Vector(() => node.Size, to, seconds, value => node.Size = value).SetTarget(node);

    public static Tween FadeTo(this Group group, float to, float seconds) =>
        Tween.Float(() => group.Alpha, to, seconds, value => group.Alpha = value).SetTarget(group);

    public static Tween FadeTo(this Graphic graphic, float to, float seconds) =>
        Tween.Float(() => graphic.Alpha, to, seconds, value => graphic.Alpha = value).SetTarget(graphic);

    /// <summary>
    /// Writes the whole colour, so the A of the end colour counts too: tinting to one with A at 0
    /// takes the tint's A there as well.
    /// </summary>
    public static Tween TintTo(this Graphic graphic, Color to, float seconds) =>
        Tween.Color(() => graphic.Tint, to, seconds, value => graphic.Tint = value).SetTarget(graphic);

    /// <summary>Along a curve that begins where the node stands, in world places.</summary>
    public static Tween FollowPath(this Node node, IReadOnlyList<Vector2> points, float seconds, PathKind kind = PathKind.CatmullRom) =>
        Follow(node, points, seconds, kind, () => node.Position, value => node.Position = value);

    /// <summary>Like <see cref="FollowPath"/>, in places seen from the parent.</summary>
    public static Tween FollowLocalPath(this Node node, IReadOnlyList<Vector2> points, float seconds, PathKind kind = PathKind.CatmullRom) =>
        Follow(node, points, seconds, kind, () => node.LocalPosition, value => node.LocalPosition = value);

    /// <summary>Ends all tweens of a node and its components, those inside sequences too.</summary>
    public static void KillTweens(this Node node, bool complete = false) => Engine.Current.Tweens.Kill(node, complete);

    /// <summary>
    /// Tweens a share from 0 to 1 and sets the place at that share of the path's length: 0.25 on a
    /// path 400 long is the place 100 along it. An ease that overshoots gives shares outside that
    /// range, for which the path goes on straight.
    /// </summary>
    private static Tween Follow(
        Node node, IReadOnlyList<Vector2> points, float seconds, PathKind kind, Func<Vector2> get, Action<Vector2> set)
    {
        // Shared by the getter, which fills it, and the setter, which needs it: the getter has to
        // run before the first value is set.
        MotionPath? path = null;
        return Tween.Float(() =>
        {
            // Built when the tween asks for its start value, so the curve begins where the node is
            // then. The points are read at that moment too, and a Bezier path whose count is no
            // multiple of three throws here.
            path = new MotionPath(get(), points, kind);
            return 0;
        }, 1, seconds, share => set(path!.At(share))).SetTarget(node);
    }
}
