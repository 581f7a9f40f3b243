using System.Numerics;

namespace Cardwise.Host;

/// <summary>Where a node stands in the world: its pivot's position, its scale and its turn in degrees.</summary>
public readonly record struct Place(Vector2 Position, Vector2 Scale, float Rotation);
