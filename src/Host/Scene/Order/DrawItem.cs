namespace Cardwise.Host;

/// <summary>One graphic in its place of the drawing order.</summary>
/// <param name="Order">That of the nearest canvas with an order of its own.</param>
/// <param name="TreePlace">Counts through the tree, so that it decides within one order.</param>
public readonly record struct DrawItem(Graphic Graphic, DrawScope Scope, int Order, int TreePlace) : IComparable<DrawItem>
{
    public int CompareTo(DrawItem other) => Order != other.Order ? Order.CompareTo(other.Order) : TreePlace.CompareTo(other.TreePlace);
}
