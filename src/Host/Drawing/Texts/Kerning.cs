using System.Buffers.Binary;
using System.Text;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Which pairs of letters stand closer or wider than their widths say. Read from the font's own positioning table,
/// which the drawing library does not look at.
/// </summary>
internal sealed class Kerning
{
    private const uint PositioningTable = 0x47504F53; // "GPOS"
    private const int PairLookup = 2;
    private const int ExtensionLookup = 9;
    private const int AdvanceFlag = 4;

    private readonly Dictionary<uint, float> pairs = [];
    private readonly List<ClassPairs> classPairs = [];
    private readonly byte[] table;
    private readonly float unitsPerEm;

    private Kerning(byte[] table, float unitsPerEm)
    {
        this.table = table;
        this.unitsPerEm = unitsPerEm;
    }

    public static Kerning Read(SKTypeface typeface)
    {
        if (!typeface.TryGetTableData(PositioningTable, out var table)) return new([], 1);
        var kerning = new Kerning(table, typeface.UnitsPerEm);
        try
        {
            kerning.ReadLookups();
        }
        catch (ArgumentOutOfRangeException)
        {
            HostLog.Warning($"The font {typeface.FamilyName} has a broken positioning table; its letters are spaced by their widths.");
            return new([], 1);
        }
        return kerning;
    }

    public float Between(ushort first, ushort second)
    {
        if (pairs.TryGetValue(Pair(first, second), out var value)) return value;
        foreach (var group in classPairs)
            if (group.Covered.Contains(first)) return group.Values[group.First.GetValueOrDefault(first), group.Second.GetValueOrDefault(second)];
        return 0;
    }

    private void ReadLookups()
    {
        var features = Word(6);
        var lookups = Word(8);
        var kernLookups = new SortedSet<int>();
        for (var i = 0; i < Word(features); i++)
        {
            var record = features + 2 + 6 * i;
            if (Encoding.ASCII.GetString(table, record, 4) != "kern") continue;
            var feature = features + Word(record + 4);
            for (var j = 0; j < Word(feature + 2); j++) kernLookups.Add(Word(feature + 4 + 2 * j));
        }

        foreach (var index in kernLookups)
        {
            var lookup = lookups + Word(lookups + 2 + 2 * index);
            for (var i = 0; i < Word(lookup + 4); i++) ReadSubtable(lookup + Word(lookup + 6 + 2 * i), Word(lookup));
        }
    }

    private void ReadSubtable(int start, int kind)
    {
        if (kind == ExtensionLookup)
        {
            kind = Word(start + 2);
            start += (int)BinaryPrimitives.ReadUInt32BigEndian(table.AsSpan(start + 4));
        }
        if (kind != PairLookup) return;
        if (Word(start) == 1) ReadPairs(start);
        else ReadClasses(start);
    }

    private void ReadPairs(int start)
    {
        var covered = ReadCoverage(start + Word(start + 2));
        var (firstSize, secondSize, advance) = ValueSizes(start);
        if (advance < 0) return;
        for (var i = 0; i < covered.Count; i++)
        {
            var set = start + Word(start + 10 + 2 * i);
            for (var j = 0; j < Word(set); j++)
            {
                var record = set + 2 + j * (2 + firstSize + secondSize);
                pairs.TryAdd(Pair(covered[i], (ushort)Word(record)), Length(record + 2 + advance));
            }
        }
    }

    private void ReadClasses(int start)
    {
        var (firstSize, secondSize, advance) = ValueSizes(start);
        if (advance < 0) return;
        var values = new float[Word(start + 12), Word(start + 14)];
        for (var first = 0; first < values.GetLength(0); first++)
        {
            for (var second = 0; second < values.GetLength(1); second++)
            {
                var record = start + 16 + (first * values.GetLength(1) + second) * (firstSize + secondSize);
                values[first, second] = Length(record + advance);
            }
        }
        classPairs.Add(new([.. ReadCoverage(start + Word(start + 2))],
            ReadClassNumbers(start + Word(start + 8)), ReadClassNumbers(start + Word(start + 10)), values));
    }

    /// <summary>Bytes of both values of a pair, and where in the first one the change of width stands (-1: nowhere).</summary>
    private (int First, int Second, int Advance) ValueSizes(int start)
    {
        int first = Word(start + 4), second = Word(start + 6);
        var advance = (first & AdvanceFlag) == 0 ? -1 : 2 * int.PopCount(first & (AdvanceFlag - 1));
        return (2 * int.PopCount(first), 2 * int.PopCount(second), advance);
    }

    private List<ushort> ReadCoverage(int start)
    {
        var glyphs = new List<ushort>();
        for (var i = 0; i < Word(start + 2); i++)
        {
            if (Word(start) == 1)
            {
                glyphs.Add((ushort)Word(start + 4 + 2 * i));
                continue;
            }
            var range = start + 4 + 6 * i;
            for (var glyph = Word(range); glyph <= Word(range + 2); glyph++) glyphs.Add((ushort)glyph);
        }
        return glyphs;
    }

    private Dictionary<ushort, int> ReadClassNumbers(int start)
    {
        var classes = new Dictionary<ushort, int>();
        if (Word(start) == 1)
        {
            for (var i = 0; i < Word(start + 4); i++) classes[(ushort)(Word(start + 2) + i)] = Word(start + 6 + 2 * i);
            return classes;
        }
        for (var i = 0; i < Word(start + 2); i++)
        {
            var range = start + 4 + 6 * i;
            for (var glyph = Word(range); glyph <= Word(range + 2); glyph++) classes[(ushort)glyph] = Word(range + 4);
        }
        return classes;
    }

    private int Word(int at) => BinaryPrimitives.ReadUInt16BigEndian(table.AsSpan(at));

    private float Length(int at) => BinaryPrimitives.ReadInt16BigEndian(table.AsSpan(at)) / unitsPerEm;

    private static uint Pair(ushort first, ushort second) => (uint)first << 16 | second;

    private sealed record ClassPairs(
        HashSet<ushort> Covered, Dictionary<ushort, int> First, Dictionary<ushort, int> Second, float[,] Values);
}
