using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Lets something swing when it is touched, less and less.</summary>
public sealed class CircleRotateAnim : Component, IPressHandler
{
    private float angle, time, amplitude, decay;
    private bool isSwinging;

    public Action? OnFinish { get; set; }

    /// <summary>What swings.</summary>
    public Node? Target { get; set; }

    /// <summary>Degrees to each side at the beginning.</summary>
    public float MaxOffsetAngle { get; set; } = 45;

    /// <summary>Degrees that the swing loses in a second.</summary>
    public float DecalFactor { get; set; } = 10;

    /// <summary>Degrees of the swing's phase in a second.</summary>
    public float RotateSpeed { get; set; } = 10;

    /// <summary>No two swings are quite alike.</summary>
    public bool RandomDecalFactor { get; set; }

    public void StartAction()
    {
        decay = RandomDecalFactor ? Math.Max(DecalFactor + RandomHelper.Range(-5, 5), 2) : DecalFactor;
        amplitude = RandomDecalFactor ? Math.Max(MaxOffsetAngle + RandomHelper.Range(-10, 10), 5) : MaxOffsetAngle;
        angle = time = 0;
        isSwinging = true;
    }

    void IPressHandler.OnPress(PointerEvent pointer) => StartAction();

    protected override void OnEnable()
    {
        if (Target != null) Target.Rotation = 0;
    }

    protected override void OnFrame()
    {
        if (!isSwinging || Target == null) return;
        var left = amplitude - time * decay;
        if (left <= 0)
        {
            isSwinging = false;
            OnFinish?.Invoke();
            return;
        }
        Target.Rotation = left * MathF.Sin(angle * MathF.PI / 180);
        var seconds = Engine.Current.Clock.DeltaTime;
        angle += RotateSpeed * seconds;
        time += seconds;
    }
}
