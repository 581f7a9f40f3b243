using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Moves its node from one place to another.</summary>
public sealed class PositionTweenBehaviour : TweenBehaviour
{
    private Tween? move;

    /// <summary>Waited when nothing else is asked for.</summary>
    public float DelayTime { get; set; }

    /// <summary>Off: the places are those of the world.</summary>
    public bool IsLocalPosition { get; set; } = true;

    /// <summary>The move begins where the node was laid out.</summary>
    public bool AutoSyncStartPosition { get; set; }

    /// <summary>Jumps to the start before each move.</summary>
    public bool AdjustStartPosition { get; set; } = true;

    public Vector2 startPos { get; set; }

    public Vector2 endPos { get; set; }

    public float Duration { get; set; } = 0.6f;

    public Ease EaseMode { get; set; } = Ease.OutElastic;

    public override void StartAnim(float delayTime = 0)
    {
        if (AdjustStartPosition && IsLocalPosition) Node.LocalPosition = startPos;
        else if (AdjustStartPosition) Node.Position = startPos;
        move = IsLocalPosition ? Node.MoveLocalTo(endPos, Duration) : Node.MoveTo(endPos, Duration);
        move.SetEase(new EaseCurve(EaseMode, 0.1f, 0.3f)).SetDelay(delayTime > 0 ? delayTime : DelayTime);
    }

    public override void StopAnim() => move?.Kill();

    protected override void OnCreate()
    {
        if (AutoSyncStartPosition) startPos = IsLocalPosition ? Node.LocalPosition : Node.Position;
    }
}
