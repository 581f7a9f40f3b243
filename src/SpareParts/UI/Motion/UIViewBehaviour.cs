/*
 * Plays three effects on the view's node, each held in its own sequence so that one can begin anew
 * without ending the others. Restart kills the old sequence and hands out an empty one, which the
 * effect then fills. Pulse and Twist append tweens of the node, while Shake appends timed calls
 * that start a UIAnimation for each stroke.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A view that can shake, pulse and twist. Each effect begins anew when it is asked for again.</summary>
public abstract class UIViewBehaviour : Component
{
    private Sequence? shake, pulse, twist;

    public Node RectT => Node;

    /// <summary>The group that fades the view; added when there is none.</summary>
    public Group CG => Node.GetOrAdd<Group>();

    /// <param name="axis">0 shakes from side to side, anything else up and down.</param>
    /// <param name="pos">Where the view rests.</param>
    public void Shake(int axis, Vector2 pos, int shakeAmount, float shakeForce, float shakeAnimDuration)
    {
        if (Restart(ref shake) is not { } strokes) return;
        var rest = axis == 0 ? pos.X : pos.Y;
        // The first side is also the one that brings the view back to rest. With a shakeAmount of
        // 3 the view goes left, right, left and then to rest.
        Action<float, float, float>[] sides = axis == 0 ? [ShakeLeft, ShakeRight] : [ShakeUp, ShakeDown];
        for (var i = 0; i < shakeAmount; i++)
        {
            var side = sides[i % 2];
            // The call only starts the stroke and takes no time in the sequence, so the interval
            // holds the next stroke back until this one has had its duration.
            strokes.AppendCall(() => side(rest, shakeAnimDuration, shakeForce)).AppendInterval(shakeAnimDuration);
        }
        // A force of 0 makes the resting place itself the goal.
        strokes.AppendCall(() => sides[0](rest, shakeAnimDuration, 0));
    }

    public void ShakeLeft(float origX, float animDuration, float shakeForce) => UIAnimation.PositionX(Node, origX - shakeForce, animDuration).Play();

    public void ShakeRight(float origX, float animDuration, float shakeForce) => UIAnimation.PositionX(Node, origX + shakeForce, animDuration).Play();

    public void ShakeUp(float origY, float animDuration, float shakeForce) => UIAnimation.PositionY(Node, origY + shakeForce, animDuration).Play();

    public void ShakeDown(float origY, float animDuration, float shakeForce) => UIAnimation.PositionY(Node, origY - shakeForce, animDuration).Play();

    public void Pulse(Vector2 origScale, int pulseAmount, float pulseForce, float pulseAnimDuration)
    {
        if (Restart(ref pulse) is not { } beats) return;
        for (var i = 0; i < pulseAmount; i++)
        {
            // The force is a factor: 1.2 grows the view to 120 % of origScale in half the
            // duration, and the other half brings it back.
            beats.Append(Node.ScaleTo(origScale * pulseForce, pulseAnimDuration / 2).SetEase(Ease.Linear));
            beats.Append(Node.ScaleTo(origScale, pulseAnimDuration / 2).SetEase(Ease.Linear));
        }
    }

    /// <param name="twistForce">Degrees to each side.</param>
    public void Twist(int twistAmount, float twistForce, float twistAnimDuration)
    {
        if (Restart(ref twist) is not { } swings) return;
        // Counts to twistAmount inclusive: 2 gives three swings, -force, +force, -force, and the
        // turn to 0 follows. Each of them takes the whole twistAnimDuration.
        for (var i = 0; i <= twistAmount; i++) swings.Append(Turn(i % 2 == 0 ? -twistForce : twistForce));
        swings.Append(Turn(0));

        Tween Turn(float to) => Node.RotateTo(to, twistAnimDuration).SetEase(Ease.Linear);
    }

    private Sequence? Restart(ref Sequence? effect)
    {
        effect?.Kill();
        // Outside of running the field becomes null and the caller returns early, but the old
        // effect has been killed all the same.
        effect = IsRunning ? new Sequence() : null;
        effect?.BindTo(Node);
        return effect;
    }
}
