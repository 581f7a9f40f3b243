using System.Numerics;

namespace Cardwise.Host;

/// <summary>A component that knows which size its content would like to have.</summary>
public interface IPreferredSize
{
    /// <summary>The size when no more than that width is there; infinity asks for the size without any limit.</summary>
    Vector2 PreferredSizeFor(float width);
}
