/*
 * Adds an empty-tray refusal to the open shutter; while shut, the base answers Shut instead.
 */
namespace MainGame;

/// <summary>A mirror behind a shutter.</summary>
public sealed class ShutterMirrorCard(CardData data, VantleGrid grid) : ShutterCard(data, grid)
{
    public override CardRefusal GetRefusal() =>
        unlock && grid.selectCards.Count == 0 ? CardRefusal.MirrorFirst : base.GetRefusal();
}
