using Cardwise.Host;

namespace MainGame;

/// <summary>Shows in the log that a layout's reference to a node has arrived.</summary>
public sealed class TestAsset : Component
{
    public Node? obj { get; set; }

    protected override void OnStart() => HostLog.Info("test asset:" + obj?.Name);
}
