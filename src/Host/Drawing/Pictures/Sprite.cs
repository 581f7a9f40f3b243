using System.Numerics;

namespace Cardwise.Host;

/// <summary>A picture that ships with the game.</summary>
public sealed class Sprite(string name, Vector2 size, Borders borders = default)
{
    public string Name { get; } = name;

    /// <summary>In canvas units.</summary>
    public Vector2 Size { get; } = size;

    public Borders Borders { get; } = borders;
}
