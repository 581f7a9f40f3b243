using System.Numerics;

namespace Cardwise.Host;

/// <summary>Places the children of its node. They hang from its upper left corner afterwards.</summary>
public abstract class LayoutGroup : Arranger
{
    /// <summary>Filled anew for each use; groups never look at two lists at once.</summary>
    private protected List<Node> Items { get; private set; } = [];

    public Borders Padding { get; set; }

    /// <summary>Where the children stand when there is more room than they need.</summary>
    public Alignment Align { get; set; }

    private protected override int State
    {
        get
        {
            var state = new HashCode();
            state.Add(Node.Size);
            state.Add(Padding);
            state.Add(Align);
            AddState(ref state);
            Collect();
            foreach (var item in Items)
            {
                state.Add(item);
                state.Add(RoomFor(item, 0));
                state.Add(RoomFor(item, 1));
                state.Add(item.Size);
            }
            return state.ToHashCode();
        }
    }

    private protected abstract void AddState(ref HashCode state);

    private protected abstract AxisSize RoomFor(Node item, int axis);

    private protected void Collect()
    {
        Items.Clear();
        foreach (var child in Node.ChildList)
            if (child.ActiveInHierarchy && child.Get<LayoutItem>() is not { IsIgnored: true, IsRunning: true }) Items.Add(child);
    }

    /// <summary>Padding before the first and after the last child: from the left, or from the top.</summary>
    private protected (float Before, float After) PaddingOf(int axis) =>
        axis == 0 ? (Padding.Left, Padding.Right) : (Padding.Top, Padding.Bottom);

    /// <summary>0 keeps to the left or the top, 1 to the right or the bottom.</summary>
    private protected float AlignShare(int axis) => (axis == 0 ? (int)Align % 3 : (int)Align / 3) / 2f;

    /// <summary>The size a child has by itself.</summary>
    private protected static float OwnSize(Node item, int axis) =>
        item.Get<FitContent>() is { IsRunning: true } fit && fit.Fits(axis) ? Layout.Measure(item, axis).Preferred : item.Size[axis];

    /// <summary>Puts a child at a distance from the group's left or upper side.</summary>
    private protected static void Place(Node item, int axis, float from, float size)
    {
        item.AnchorMin = item.AnchorMax = new(0, 1);
        var (pivot, position, delta) = (item.Pivot, item.AnchoredPosition, item.SizeDelta);
        if (axis == 0)
        {
            item.SizeDelta = delta with { X = size };
            item.AnchoredPosition = position with { X = from + size * pivot.X };
        }
        else
        {
            item.SizeDelta = delta with { Y = size };
            item.AnchoredPosition = position with { Y = -from - size * (1 - pivot.Y) };
        }
    }

    protected internal override void OnCopied(Component original) => Items = [];
}
