using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The layout of a screen, from which any number of node trees can be made.</summary>
public sealed class NodeTemplate(string name, string text)
{
    public string Name { get; } = name;

    /// <summary>A fresh tree with the panel class of the same name on top. It sleeps until it gets a parent.</summary>
    public Node Create()
    {
        var node = Layouts.Library.Create(Name + ".layout", text);
        if (node.Get<AbstractPage>() == null && Layouts.Types.Create(Name) is AbstractPage page) node.Add(page);
        return node;
    }
}
