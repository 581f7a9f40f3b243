namespace Cardwise.Boards;

/// <summary>Where a card of a figure lies. Of two that meet the higher one lies on top.</summary>
internal readonly record struct Place(int X, int Y, double Height);
