namespace Cardwise.Host;

/// <summary>What a node tells the group that arranges it. Where a value is missing, its content decides.</summary>
public sealed class LayoutItem : Component
{
    /// <summary>The group passes it over: it keeps its own place and takes no room.</summary>
    public bool IsIgnored { get; set; }

    public float? MinWidth { get; set; }

    public float? MinHeight { get; set; }

    public float? PreferredWidth { get; set; }

    public float? PreferredHeight { get; set; }

    /// <summary>Its part of the width that is left over, in proportion to that of the others.</summary>
    public float? FlexibleWidth { get; set; }

    /// <summary>Its part of the height that is left over, in proportion to that of the others.</summary>
    public float? FlexibleHeight { get; set; }

    internal AxisSize Change(AxisSize content, int axis)
    {
        var least = (axis == 0 ? MinWidth : MinHeight) ?? content.Least;
        var preferred = (axis == 0 ? PreferredWidth : PreferredHeight) ?? content.Preferred;
        var flexible = (axis == 0 ? FlexibleWidth : FlexibleHeight) ?? content.Flexible;
        return new(least, Math.Max(least, preferred), flexible);
    }
}
