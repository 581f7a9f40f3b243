/*
 * Lays children out in a row or a column: axis 0 is width, axis 1 is height, and mainAxis is the
 * one along which they follow each other. Measure adds up what they need, and Arrange divides the
 * size the node really has; each call handles one axis and collects the items anew. Both ask
 * RoomFor about a child, so measuring and placing start from the same numbers.
 */
namespace Cardwise.Host;

/// <summary>Children one after another, along one axis.</summary>
public abstract class LineGroup(int mainAxis) : LayoutGroup
{
    public float Spacing { get; set; }

    /// <summary>Gives the children the width they would like to have; otherwise they keep the one they have.</summary>
    public bool SizesWidth { get; set; }

    /// <summary>Gives the children the height they would like to have; otherwise they keep the one they have.</summary>
    public bool SizesHeight { get; set; }

    /// <summary>Shares the whole width among the children.</summary>
    public bool ExpandsWidth { get; set; }

    /// <summary>Shares the whole height among the children.</summary>
    public bool ExpandsHeight { get; set; }

    internal override AxisSize? Measure(int axis)
    {
        Collect();
        return Total(axis);
    }

    internal override void Arrange(int axis)
    {
        Collect();
        if (axis == mainAxis) ArrangeAlong(axis);
        else ArrangeAcross(axis);
    }

    private protected override void AddState(ref HashCode state)
    {
        state.Add(Spacing);
        state.Add((SizesWidth, SizesHeight, ExpandsWidth, ExpandsHeight));
    }

    /// <summary>
    /// On an axis that is not sized, the child's own size counts as its fixed need. Expanding lifts
    /// the flexible part to at least 1: a child with 0 then shares in what is left over, while one
    /// with 3 keeps its 3.
    /// </summary>
    private protected override AxisSize RoomFor(Node item, int axis)
    {
        var room = Sizes(axis) ? Layout.Measure(item, axis) : AxisSize.Fixed(OwnSize(item, axis));
        return Expands(axis) ? room with { Flexible = Math.Max(1, room.Flexible) } : room;
    }

    private bool Sizes(int axis) => axis == 0 ? SizesWidth : SizesHeight;

    private bool Expands(int axis) => axis == 0 ? ExpandsWidth : ExpandsHeight;

    /// <summary>
    /// Along the main axis needs add up; across it the largest child decides, so children of 40 and
    /// 60 need 60.
    /// </summary>
    private AxisSize Total(int axis)
    {
        var (before, after) = PaddingOf(axis);
        float least = 0, preferred = 0, flexible = 0;
        foreach (var item in Items)
        {
            var room = RoomFor(item, axis);
            if (axis == mainAxis)
                (least, preferred, flexible) = (least + room.Least, preferred + room.Preferred, flexible + room.Flexible);
            else
                (least, preferred, flexible) = (Math.Max(least, room.Least), Math.Max(preferred, room.Preferred), Math.Max(flexible, room.Flexible));
        }
        // Three children with a spacing of 10 have two gaps, 20 in all. The lower bound keeps an
        // empty group from counting a gap of -10.
        var gaps = axis == mainAxis ? Spacing * Math.Max(0, Items.Count - 1) : 0;
        return new(least + gaps + before + after, preferred + gaps + before + after, flexible);
    }

    private void ArrangeAlong(int axis)
    {
        var total = Total(axis);
        var size = Node.Size[axis];
        // With a size of 300, preferred widths of 100 and 50 and flexible parts of 1 and 2, 150 is
        // left over and one part is worth 50: both cells become 150.
        var left = Math.Max(0, size - total.Preferred);
        var flexibleShare = total.Flexible > 0 ? left / total.Flexible : 0;
        // With too little room everything gives way, in proportion to what it can spare.
        var spare = total.Preferred - total.Least;
        // With a least total of 100, a preferred total of 200 and a size of 150, each cell goes
        // halfway between its two sizes. Below the least total the share stays 0, and the row runs
        // past the node.
        var preferredShare = spare > 0 ? Math.Clamp((size - total.Least) / spare, 0, 1) : 0;
        // Alignment moves the row only if no child is flexible; otherwise the children use up what
        // is left.
        var at = PaddingOf(axis).Before + (total.Flexible > 0 ? 0 : left * AlignShare(axis));
        foreach (var item in Items)
        {
            var room = RoomFor(item, axis);
            var cell = float.Lerp(room.Least, room.Preferred, preferredShare) + room.Flexible * flexibleShare;
            PlaceInCell(item, axis, at, cell);
            at += cell + Spacing;
        }
    }

    private void ArrangeAcross(int axis)
    {
        var (before, after) = PaddingOf(axis);
        var inner = Node.Size[axis] - before - after;
        foreach (var item in Items)
        {
            var room = RoomFor(item, axis);
            // A flexible child fills the inner size, any other stops at its preferred one. The
            // least size wins even when it sticks out, and the inner Max keeps the upper bound
            // from falling below the lower one, on which Math.Clamp would throw.
            var cell = Math.Clamp(inner, room.Least, Math.Max(room.Least, room.Flexible > 0 ? inner : room.Preferred));
            PlaceInCell(item, axis, before + (inner - cell) * AlignShare(axis), cell);
        }
    }

    /// <summary>
    /// A child that is not sized keeps its size and is aligned within its cell: 40 in a cell of 100
    /// with a share of 0.5 starts 30 in.
    /// </summary>
    private void PlaceInCell(Node item, int axis, float from, float cell)
    {
        var size = Sizes(axis) ? cell : OwnSize(item, axis);
        Place(item, axis, from + (cell - size) * AlignShare(axis), size);
    }
}
