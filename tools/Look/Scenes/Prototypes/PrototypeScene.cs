using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>A prototype as one of the layouts beside this file sets it up, over a land.</summary>
public abstract class PrototypeScene(string layout, params Type[] components) : Scene
{
    protected Node Screen { get; private set; } = null!;

    public override void Build(Node root, LookOptions options)
    {
        AddLand(root);
        foreach (var component in components) Layouts.Types.AddAround(component);
        Screen = EmbeddedLayout.Create(layout);
        Screen.SetParent(root, keepPlace: false);
    }
}
