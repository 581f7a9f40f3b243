namespace Cardwise.Prototypes;

/// <summary>The segments of one trace, in the order they were begun.</summary>
public sealed class LineProgress
{
    public List<DrawLine> drawLine { get; } = [];

    public DrawLine? curDrawLine { get; set; }

    /// <summary>How many different lines were entered.</summary>
    public int drawLineCount { get; private set; }

    public DrawLine? GetFirstDrawLine() => drawLine.FirstOrDefault();

    public DrawLine? GetLastDrawLine() => drawLine.LastOrDefault();

    /// <summary>The first segment on a line that is not the current one.</summary>
    public DrawLine? GetHasDrawLine(int lineId) => drawLine.Find(segment => segment != curDrawLine && segment.curLine.lineId == lineId);

    public bool IsDrawLine(Line line) => drawLine.Exists(segment => segment != curDrawLine && segment.curLine == line);

    public void AddDrawLine(DrawLine segment)
    {
        if (!drawLine.Exists(other => other.curLine.lineId == segment.curLine.lineId)) drawLineCount++;
        drawLine.Add(segment);
        HostLog.Info($"add draw line count:{drawLineCount}");
    }

    public void RemoveDrawLine(DrawLine segment)
    {
        drawLine.Remove(segment);
        drawLineCount--;
    }
}
