using System.Numerics;

namespace ZendaFramework;

public static class ArrayHelper
{
    /// <summary>A new array with the point at its end.</summary>
    public static Vector2[] Add(Vector2[]? originalArray, Vector2 newElement) => [.. originalArray ?? [], newElement];
}
