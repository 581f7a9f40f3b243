using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The layout of a screen, from which any number of node trees can be made.</summary>
public sealed class NodeTemplate(string name, string text)
{
    public string Name { get; } = name;

    /// <summary>A fresh tree. It sleeps until it gets a parent.</summary>
    public Node Create() => Layouts.Library.Create(Name + ".layout", text);
}
