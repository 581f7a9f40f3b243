using Cardwise.Host;

namespace MainGame;

/// <summary>A note on a node, for whoever looks into the scene.</summary>
public sealed class SceneLabel : Component
{
    public string labelText { get; set; } = "Label";
}
