using System.Numerics;

namespace Cardwise.Host;

/// <summary>One particle that is out; its place is in the world.</summary>
internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;
    public float Age;
    public float Lifetime;
    public float Size;
    public float Rotation;
    public float Spin;
}
