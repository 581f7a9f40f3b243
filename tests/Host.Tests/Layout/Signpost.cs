namespace Cardwise.Host.Tests;

/// <summary>A component that a layout can point at a node.</summary>
public sealed class Signpost : Component
{
    public Node? Target { get; set; }
}
