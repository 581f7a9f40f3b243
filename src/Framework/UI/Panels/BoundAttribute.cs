namespace ZendaFramework;

/// <summary>
/// Marks a field of a page that holds a node, or a component of one, from the page's layout. Without a path the node is called
/// as the field, whatever marks it carries.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BoundAttribute(string path = "") : Attribute
{
    public string Path { get; } = path;

    /// <summary>The layout may do without it; the field is then null.</summary>
    public bool Optional { get; init; }
}
