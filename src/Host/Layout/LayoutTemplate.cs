namespace Cardwise.Host;

/// <summary>
/// A reusable piece: <c>template big-button key= size=76 : button face=green</c>. Before the colon stand the parameters with
/// their defaults, after it the kind that the piece begins as, with values of its own.
/// </summary>
internal sealed class LayoutTemplate
{
    public LayoutTemplate(LayoutElement element)
    {
        Element = element;
        var colon = element.Values.ToList().FindIndex(value => value.Key == ":");
        Parameters = colon < 0 ? element.Values : [.. element.Values.Take(colon)];
        BaseKind = colon < 0 ? "node" : element.Values.ElementAtOrDefault(colon + 1)?.Key ?? throw element.Problem("a kind is missing after ':'");
        BaseValues = colon < 0 ? [] : [.. element.Values.Skip(colon + 2)];
    }

    public LayoutElement Element { get; }

    public IReadOnlyList<LayoutValue> Parameters { get; }

    public string BaseKind { get; }

    public IReadOnlyList<LayoutValue> BaseValues { get; }
}
