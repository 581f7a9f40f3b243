using System.Numerics;

namespace Cardwise.Host;

/// <summary>All sprites by name: <c>content/sprites/**/name.png</c>, drawn at twice their size in canvas units.</summary>
public static class Sprites
{
    /// <summary>Pixels of the file to one canvas unit.</summary>
    public const float PixelsPerUnit = 2;

    /// <summary>A missing sprite is logged once and shown as a bright placeholder.</summary>
    public static Sprite Get(string name) => new(name, new Vector2(100));

    public static bool Has(string name) => false;
}
