/*
 * Sets up single-property animations on a node and plays, stops or removes those it already
 * carries. The factories pass their target and optional start to Create, which keeps one animation
 * per node and property by reusing a match. None of them calls Play, so the caller starts the
 * result, directly or through PlayAllById once the animation's id matches.
 */
using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIAnimation
{
    public static UIAnimation PositionX(Node node, float to, float duration) => Create(node, Type.PositionX, null, to, duration);

    public static UIAnimation PositionX(Node node, float from, float to, float duration) => Create(node, Type.PositionX, from, to, duration);

    public static UIAnimation PositionY(Node node, float to, float duration) => Create(node, Type.PositionY, null, to, duration);

    public static UIAnimation PositionY(Node node, float from, float to, float duration) => Create(node, Type.PositionY, from, to, duration);

    public static UIAnimation ScaleX(Node node, float to, float duration) => Create(node, Type.ScaleX, null, to, duration);

    public static UIAnimation ScaleX(Node node, float from, float to, float duration) => Create(node, Type.ScaleX, from, to, duration);

    public static UIAnimation ScaleY(Node node, float to, float duration) => Create(node, Type.ScaleY, null, to, duration);

    public static UIAnimation ScaleY(Node node, float from, float to, float duration) => Create(node, Type.ScaleY, from, to, duration);

    public static UIAnimation RotationZ(Node node, float to, float duration) => Create(node, Type.RotationZ, null, to, duration);

    public static UIAnimation RotationZ(Node node, float from, float to, float duration) => Create(node, Type.RotationZ, from, to, duration);

    public static UIAnimation Width(Node node, float to, float duration) => Create(node, Type.Width, null, to, duration);

    public static UIAnimation Width(Node node, float from, float to, float duration) => Create(node, Type.Width, from, to, duration);

    public static UIAnimation Height(Node node, float to, float duration) => Create(node, Type.Height, null, to, duration);

    public static UIAnimation Height(Node node, float from, float to, float duration) => Create(node, Type.Height, from, to, duration);

    public static UIAnimation Alpha(Node node, float to, float duration) => Create(node, Type.Alpha, null, to, duration);

    public static UIAnimation Alpha(Node node, float from, float to, float duration) => Create(node, Type.Alpha, from, to, duration);

    public static UIAnimation Tint(Graphic graphic, Color to, float duration)
    {
        // The numeric target 0 is only a filler, since the goal is toColor. The lookup goes by
        // node, so two graphics on one node would share this animation.
        var made = Create(graphic.Node, Type.Color, null, 0, duration);
        made.toColor = to;
        return made;
    }

    public static void PlayAllById(Node node, string animationId) => WithId(node, animationId).ForEach(animation => animation.Play());

    public static void StopAllById(Node node, string animationId) => WithId(node, animationId).ForEach(animation => animation.Stop());

    public static void DestroyAllAnimations(Node node)
    {
        // The copy lets Remove change the node's components while the loop runs.
        foreach (var animation in node.Components.OfType<UIAnimation>().ToArray()) animation.Remove();
    }

    /// <summary>
    /// Returns a separate list, so callers can play or stop entries even if that alters the node's
    /// components. No match gives an empty list.
    /// </summary>
    private static List<UIAnimation> WithId(Node node, string animationId) =>
        [.. node.Components.OfType<UIAnimation>().Where(animation => animation.id == animationId)];

    /// <summary>Without a start the present value is taken when it is played.</summary>
    private static UIAnimation Create(Node node, Type type, float? from, float to, float duration)
    {
        // A second call for the same property retargets the existing animation: ScaleX(node, 0, 1,
        // 0.3f) and then ScaleX(node, 2, 0.5f) leave one component, now heading for 2 in 0.5.
        var made = node.Components.OfType<UIAnimation>().FirstOrDefault(animation => animation.type == type) ?? node.Add(new UIAnimation { type = type });
        (made.duration, made.destroyOnFinish, made.useCurrentFrom, made.toValue) = (duration, true, from == null, to);
        // Without a start the old fromValue stays, 0 in that example, while useCurrentFrom is
        // true.
        made.fromValue = from ?? made.fromValue;
        return made;
    }
}
