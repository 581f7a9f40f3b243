/*
 * Folds numbers one by one into a running 64-bit value, which FrameWatch compares with the last
 * frame's to find graphics to redraw.
 */
using System.Numerics;

namespace Cardwise.Host;

/// <summary>One number for all that decides how a graphic looks.</summary>
public struct LooksHash
{
    private ulong value;

    /// <summary>
    /// Each step mixes in the value so far, so the same parts must come in the same order every
    /// frame.
    /// </summary>
    public void Add(long part) => value = BitOperations.RotateLeft((value ^ (ulong)part) * 0x9E3779B97F4A7C15, 29);

    /// <summary>
    /// Compares bits, not numbers: 0 and -0 give different hashes.
    /// </summary>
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

    /// <summary>Where a node is and how large.</summary>
    public void Add(Node node)
    {
        Add(node.ToWorld);
        Add(node.Rect.Min.X);
        Add(node.Rect.Min.Y);
        Add(node.Width);
        Add(node.Height);
    }

    public readonly ulong Value => value;
}
