/*
 * Uses the node's children as its list of dots, adding or removing them to match Count and
 * restyling them at each change. Other children would be counted as dots.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A dot for each page, the present one wide and blue.</summary>
public sealed class PageDots : Component
{
    private const float DotSize = 24;
    private const float CurrentWidth = 52;

    private int count;
    /// <summary>
    /// Counts from 0; a value outside the pages leaves no dot wide.
    /// </summary>
    private int current;

    public int Count
    {
        get => count;
        set
        {
            count = value;
            Show();
        }
    }

    public int Current
    {
        get => current;
        set
        {
            current = value;
            Show();
        }
    }

    private void Show()
    {
        while (Node.Children.Count > count) Node.Children[^1].Destroy();
        while (Node.Children.Count < count) new Node("Dot", Node).Add<Shape>().TakesTaps = false;
        // Every dot is set again, because the former current one must shrink: 3 pages with Current
        // 1 give widths 24, 52, 24.
        for (var i = 0; i < count; i++)
        {
            var dot = Node.Children[i];
            dot.Size = new(i == current ? CurrentWidth : DotSize, DotSize);
            dot.Get<Shape>()!.StyleName = i == current ? "current-page-dot" : "page-dot";
        }
    }
}
