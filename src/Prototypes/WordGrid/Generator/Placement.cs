namespace Model.Tessel;

/// <summary>Where a word could start, and how it makes room for itself.</summary>
public sealed record Placement(Cell cell, Placement.Type type)
{
    public enum Type
    {
        /// <summary>Along the row, lifting what lies there by one.</summary>
        Horizontal,

        /// <summary>Into the column, lifting what lies above by its length.</summary>
        Vertical,

        /// <summary>Into a new column, for which this one and those on its left move aside.</summary>
        ShiftLeft,

        ShiftRight,
    }
}
