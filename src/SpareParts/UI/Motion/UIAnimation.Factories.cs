/*
 * Gets a node's animation of one kind ready and finds, plays, stops or removes those already
 * there. The short factories lead to CreateAnimation or CreateColorAnimation, which set the goal
 * on what CreateUIAnimation returns. A node's existing animation of the same kind is reused, so
 * two requests for one property do not work against each other. The factories only set values; the
 * caller starts the motion with Play.
 */
using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIAnimation
{
    /// <summary>
    /// The 0 is not used: with useCurrentFrom set, CreateAnimation passes over it and Play reads
    /// the start from the node. The same holds for the other factories without a from.
    /// </summary>
    public static UIAnimation PositionX(Node node, float to, float duration) => CreateAnimation(Type.PositionX, node, true, 0, to, duration);

    public static UIAnimation PositionX(Node node, float from, float to, float duration) => CreateAnimation(Type.PositionX, node, false, from, to, duration);

    public static UIAnimation PositionY(Node node, float to, float duration) => CreateAnimation(Type.PositionY, node, true, 0, to, duration);

    public static UIAnimation PositionY(Node node, float from, float to, float duration) => CreateAnimation(Type.PositionY, node, false, from, to, duration);

    public static UIAnimation ScaleX(Node node, float to, float duration) => CreateAnimation(Type.ScaleX, node, true, 0, to, duration);

    public static UIAnimation ScaleX(Node node, float from, float to, float duration) => CreateAnimation(Type.ScaleX, node, false, from, to, duration);

    public static UIAnimation ScaleY(Node node, float to, float duration) => CreateAnimation(Type.ScaleY, node, true, 0, to, duration);

    public static UIAnimation ScaleY(Node node, float from, float to, float duration) => CreateAnimation(Type.ScaleY, node, false, from, to, duration);

    public static UIAnimation RotationZ(Node node, float to, float duration) => CreateAnimation(Type.RotationZ, node, true, 0, to, duration);

    public static UIAnimation RotationZ(Node node, float from, float to, float duration) => CreateAnimation(Type.RotationZ, node, false, from, to, duration);

    public static UIAnimation Width(Node node, float to, float duration) => CreateAnimation(Type.Width, node, true, 0, to, duration);

    public static UIAnimation Width(Node node, float from, float to, float duration) => CreateAnimation(Type.Width, node, false, from, to, duration);

    public static UIAnimation Height(Node node, float to, float duration) => CreateAnimation(Type.Height, node, true, 0, to, duration);

    public static UIAnimation Height(Node node, float from, float to, float duration) => CreateAnimation(Type.Height, node, false, from, to, duration);

    /// <summary>
    /// Works on the node's Group rather than on a graphic. If there is none, one is added when the
    /// alpha is first read or written, and it leaves together with the animation.
    /// </summary>
    public static UIAnimation Alpha(Node node, float to, float duration) => CreateAnimation(Type.Alpha, node, true, 0, to, duration);

    public static UIAnimation Alpha(Node node, float from, float to, float duration) => CreateAnimation(Type.Alpha, node, false, from, to, duration);

    /// <summary>
    /// Only the graphic's node is kept; Play and each frame look the graphic up again there.
    /// </summary>
    public static UIAnimation Color(Graphic graphic, Color to, float duration) => CreateColorAnimation(graphic.Node, true, default, to, duration);

    public static UIAnimation Color(Graphic graphic, Color from, Color to, float duration) => CreateColorAnimation(graphic.Node, false, from, to, duration);

    public static void PlayAllById(Node node, string animationId) => GetAnimationsById(node, animationId).ForEach(animation => animation.Play());

    public static void StopAllById(Node node, string animationId) => GetAnimationsById(node, animationId).ForEach(animation => animation.Stop());

    public static void DestroyAllAnimations(Node node)
    {
        // Copied to an array first, because DestroyAnimation takes components off the node while
        // the loop runs. OnAnimationFinished is not raised here, since only the end of a round
        // does that.
        foreach (var animation in node.Components.OfType<UIAnimation>().ToArray()) animation.DestroyAnimation();
    }

    public static List<UIAnimation> GetAnimationsById(Node node, string id) => [.. node.Components.OfType<UIAnimation>().Where(animation => animation.id == id)];

    public static UIAnimation? GetAnimation(Node node, Type animType) =>
        node.Components.OfType<UIAnimation>().FirstOrDefault(animation => animation.type == animType);

    /// <summary>The node's animation of that kind; added when it has none.</summary>
    public static UIAnimation GetUIAnimation(Node node, Type type) => GetAnimation(node, type) ?? node.Add(new UIAnimation { type = type });

    /// <param name="useCurrentFrom">It starts from the value that it finds when it is played.</param>
    public static UIAnimation CreateUIAnimation(Node node, Type type, float duration, bool useCurrentFrom)
    {
        // A reused animation keeps what is not set here, such as its style, loopType, startDelay
        // and listeners. If it is running, its elapsed time also goes on until Play sets it back
        // to 0.
        var made = GetUIAnimation(node, type);
        (made.duration, made.destroyOnFinish, made.useCurrentFrom) = (duration, true, useCurrentFrom);
        return made;
    }

    public static UIAnimation CreateAnimation(Type type, Node node, bool useCurrentFrom, float from, float to, float duration)
    {
        var made = CreateUIAnimation(node, type, duration, useCurrentFrom);
        // Otherwise fromValue keeps its old number until Play replaces it with the current one.
        // PlayAnimation alone does not read the node and would begin from that old number.
        if (!useCurrentFrom) made.fromValue = from;
        made.toValue = to;
        return made;
    }

    public static UIAnimation CreateColorAnimation(Node node, bool useCurrentFrom, Color from, Color to, float duration)
    {
        // Colours have fields of their own, so this does not go through CreateAnimation. Whether
        // the node has a graphic is checked in Play, which logs an error and does not start
        // without one.
        var made = CreateUIAnimation(node, Type.Color, duration, useCurrentFrom);
        if (!useCurrentFrom) made.fromColor = from;
        made.toColor = to;
        return made;
    }
}
