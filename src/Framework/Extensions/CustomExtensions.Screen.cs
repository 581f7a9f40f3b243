using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>The size in the world of the upright box around the node's own graphic; nothing when it has none.</summary>
    public static Vector2 GetMeshSize(this Node objRoot) => objRoot.Get<Graphic>() == null ? Vector2.Zero : WorldBounds(objRoot).Size;

    /// <summary>The mean of the middles of all active graphics from the node down; the node's own place when there are none.</summary>
    public static Vector2 GetMeshCenter(this Node objRoot)
    {
        var middles = objRoot.AllBelow<Graphic>().ConvertAll(graphic => WorldBounds(graphic.Node).Middle);
        return middles.Count == 0 ? objRoot.Position : middles.Aggregate(Vector2.Add) / middles.Count;
    }

    /// <summary>Moves a node to a pixel of the window, counted from its upper left corner.</summary>
    public static void ScreenPosition2UIPosition(Vector2 posInScreen, Node uiTarget) =>
        uiTarget.Position = Engine.Current.Scaler.ToWorld(posInScreen);

    /// <summary>Moves a node over a place of the scene, which the interface shares.</summary>
    public static void ScenePosition2UIPosition(Vector2 posInScene, Node uiTarget) => uiTarget.Position = posInScene;

    /// <summary>The place of the scene under a place of the interface: the same, as both lie in one flat world.</summary>
    public static Vector2 UIPosToScenePos(Vector2 uiPos) => uiPos;

    /// <summary>What the node shows now, as a square sprite of that many pixels.</summary>
    public static Sprite toTexture2D(this Node source, int size = 256) => Snapshot.TakeSprite(source.Name, source, size, size, isOpaque: false);

    private static Rect WorldBounds(Node node)
    {
        var corners = node.WorldCorners();
        var min = corners.Aggregate(Vector2.Min);
        return new(min, corners.Aggregate(Vector2.Max) - min);
    }
}
