using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Moves one property of its node from one value to another, and may take itself off the node at the end. Code gets the
/// animation of a kind from the factories and starts it with <see cref="Play"/>; asking again turns the running one to its new goal.
/// </summary>
public sealed partial class UIAnimation : Component
{
    /// <summary>Frames do not add up to a delay exactly.</summary>
    private const float RoundingError = 0.0001f;

    private float elapsedTime;
    private float delayLeft;
    private Group? addedGroup;

    public enum Type { PositionX, PositionY, ScaleX, ScaleY, RotationZ, Width, Height, Color, Alpha }

    public enum LoopType { None, Repeat, Reverse }

    public enum Style { Linear, EaseIn, EaseOut, Custom }

    /// <summary>Raised at the end of an animation that does not repeat, after it has removed itself.</summary>
    public event Action<Node>? OnAnimationFinished;

    public string id { get; set; } = "";

    public Type type { get; set; }

    public LoopType loopType { get; set; }

    public Style style { get; set; }

    /// <summary>From the share of the time to the share of the way, for <see cref="Style.Custom"/>.</summary>
    public Func<float, float>? animationCurve { get; set; }

    public float duration { get; set; }

    /// <summary>Waited before every round.</summary>
    public float startDelay { get; set; }

    /// <summary>Shows the first value while the delay runs.</summary>
    public bool startOnFirstFrame { get; set; }

    public bool useCurrentFrom { get; set; }

    public bool playOnStart { get; set; }

    public bool destroyOnFinish { get; set; }

    public float fromValue { get; set; }

    public float toValue { get; set; }

    public Color fromColor { get; set; } = new(1, 1, 1);

    public Color toColor { get; set; } = new(1, 1, 1);

    public bool IsPlaying { get; private set; }

    public void Play()
    {
        if (type == Type.Color && Get<Graphic>() == null)
        {
            HostLog.Error($"{Node.PathName} has nothing to tint.");
            return;
        }
        if (useCurrentFrom) ReadCurrent();
        if (startOnFirstFrame) Show(0);
        PlayAnimation();
        delayLeft = startDelay;
    }

    /// <summary>Begins a round at once, with the values that it has.</summary>
    public void PlayAnimation() => (elapsedTime, delayLeft, IsPlaying) = (0, 0, true);

    public void Stop() => IsPlaying = false;

    /// <summary>Takes the animation off its node, with the group that it has added.</summary>
    public void DestroyAnimation()
    {
        addedGroup?.Remove();
        Remove();
    }

    protected override void OnStart()
    {
        if (playOnStart) Play();
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        var seconds = Engine.Current.Clock.DeltaTime;
        if (delayLeft > RoundingError)
        {
            delayLeft -= seconds;
            return;
        }
        elapsedTime += seconds;
        Show(elapsedTime);
        if (elapsedTime >= duration - RoundingError) EndRound();
    }

    private void EndRound()
    {
        IsPlaying = false;
        if (loopType == LoopType.Reverse)
        {
            useCurrentFrom = false;
            (fromValue, toValue, fromColor, toColor) = (toValue, fromValue, toColor, fromColor);
        }
        if (loopType != LoopType.None)
        {
            Play();
            return;
        }
        var node = Node;
        if (destroyOnFinish) DestroyAnimation();
        OnAnimationFinished?.Invoke(node);
    }

    private void Show(float time)
    {
        var share = duration <= 0 ? 1 : Math.Min(time / duration, 1);
        share = style switch
        {
            Style.EaseIn => share * share * share,
            Style.EaseOut => 1 - MathF.Pow(1 - share, 3),
            Style.Custom => animationCurve?.Invoke(share) ?? share,
            _ => share,
        };
        if (type == Type.Color) Tinted.Tint = Cardwise.Host.Color.Lerp(fromColor, toColor, Math.Clamp(share, 0, 1));
        else Value = fromValue + (toValue - fromValue) * share;
    }

    private void ReadCurrent()
    {
        if (type == Type.Color) fromColor = Tinted.Tint;
        else fromValue = Value;
    }

    private Graphic Tinted => Get<Graphic>()!;

    private Group Faded => Get<Group>() ?? (addedGroup = Node.Add(new Group { BlocksTaps = false }));

    private float Value
    {
        get => type switch
        {
            Type.PositionX => Node.AnchoredPosition.X,
            Type.PositionY => Node.AnchoredPosition.Y,
            Type.ScaleX => Node.Scale.X,
            Type.ScaleY => Node.Scale.Y,
            Type.RotationZ => Node.Rotation,
            Type.Width => Node.SizeDelta.X,
            Type.Height => Node.SizeDelta.Y,
            _ => Faded.Alpha,
        };
        set
        {
            switch (type)
            {
                case Type.PositionX: Node.AnchoredPosition = Node.AnchoredPosition with { X = value }; break;
                case Type.PositionY: Node.AnchoredPosition = Node.AnchoredPosition with { Y = value }; break;
                case Type.ScaleX: Node.Scale = Node.Scale with { X = value }; break;
                case Type.ScaleY: Node.Scale = Node.Scale with { Y = value }; break;
                case Type.RotationZ: Node.Rotation = value; break;
                case Type.Width: Node.SizeDelta = Node.SizeDelta with { X = value }; break;
                case Type.Height: Node.SizeDelta = Node.SizeDelta with { Y = value }; break;
                default: Faded.Alpha = value; break;
            }
        }
    }
}
