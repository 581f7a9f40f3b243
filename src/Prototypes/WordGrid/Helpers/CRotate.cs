namespace TesselUtility.Utility;

/// <summary>Keeps its node turning.</summary>
public sealed class CRotate : Component
{
    /// <summary>Degrees a second, against the clock.</summary>
    public float speed { get; set; }

    protected override void OnFrame() => Node.Rotation = (Node.Rotation + speed * Engine.Current.Clock.DeltaTime) % 360;
}
