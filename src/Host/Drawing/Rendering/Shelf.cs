namespace Cardwise.Host;

/// <summary>One row of an atlas page; its gaps can be filled again.</summary>
internal sealed class Shelf(int top, int height, int width)
{
    private readonly List<(int Start, int End)> gaps = [(0, width)];

    public int Top => top;

    public int Height => height;

    public bool IsEmpty => gaps is [var (start, end)] && end - start == width;

    /// <summary>The left end of a place of that width, or -1.</summary>
    public int Take(int wanted)
    {
        for (var i = 0; i < gaps.Count; i++)
        {
            var (start, end) = gaps[i];
            if (end - start < wanted) continue;
            if (end - start == wanted) gaps.RemoveAt(i);
            else gaps[i] = (start + wanted, end);
            return start;
        }
        return -1;
    }

    public void Free(int start, int end)
    {
        var i = gaps.FindIndex(gap => gap.Start >= end);
        if (i < 0) i = gaps.Count;
        if (i < gaps.Count && gaps[i].Start == end)
        {
            end = gaps[i].End;
            gaps.RemoveAt(i);
        }
        if (i > 0 && gaps[i - 1].End == start) gaps[i - 1] = (gaps[i - 1].Start, end);
        else gaps.Insert(i, (start, end));
    }
}
