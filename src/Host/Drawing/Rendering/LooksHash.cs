using System.Numerics;
using System.Runtime.CompilerServices;

namespace Cardwise.Host;

/// <summary>One number for all that decides how a frame looks.</summary>
public struct LooksHash
{
    private ulong value;

    public void Add(long part) => value = BitOperations.RotateLeft((value ^ (ulong)part) * 0x9E3779B97F4A7C15, 29);

    public void Add(float part) => Add(BitConverter.SingleToInt32Bits(part));

    public void Add(in Color color)
    {
        Add(color.R);
        Add(color.G);
        Add(color.B);
        Add(color.A);
    }

    public void Add(in Matrix3x2 matrix)
    {
        Add(matrix.M11);
        Add(matrix.M12);
        Add(matrix.M21);
        Add(matrix.M22);
        Add(matrix.M31);
        Add(matrix.M32);
    }

    public void Add(object part) => Add(RuntimeHelpers.GetHashCode(part));

    public readonly ulong Value => value;
}
