using System.Numerics;

namespace Cardwise.Host;

/// <summary>A corner of a triangle.</summary>
/// <param name="Position">In the node's own space: from its pivot, y upwards.</param>
/// <param name="Color">Multiplies the sprite, or is the colour itself where there is none.</param>
/// <param name="Uv">The place in the sprite, from (0, 0) at its lower left to (1, 1) at its upper right corner.</param>
public readonly record struct MeshVertex(Vector2 Position, Color Color, Vector2 Uv = default);
