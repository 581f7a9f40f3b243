using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>The lifting of parts of a screen above a dim sheet.</summary>
public static class Lifting
{
    extension(GameHelper)
    {
        /// <summary>Lifts a node above everything up to a drawing order.</summary>
        /// <param name="click">Off: it is only seen there.</param>
        public static void TryAddCanvas(Node? node, int sortingOrder, bool click)
        {
            if (node is not { IsAlive: true }) return;
            var canvas = node.GetOrAdd<Canvas>();
            (canvas.IsLifted, canvas.OverridesOrder, canvas.Order, canvas.TakesTaps) = (true, true, sortingOrder, click);
        }

        /// <summary>Puts a lifted node back, where it takes taps as its screen does.</summary>
        public static void TryRemoveCanvasAndGrap(Node? node) => FindCanvas(node)?.Remove();

        /// <summary>Leaves the node lifted, and lets taps go past it.</summary>
        public static void TryRemoveGrap(Node? node) => FindCanvas(node)?.TakesTaps = false;

        /// <summary>Puts the node back into its screen's order, and leaves its taps as they are.</summary>
        public static void TryRemoveCanvas(Node? node)
        {
            if (FindCanvas(node) is { } canvas) (canvas.IsLifted, canvas.OverridesOrder) = (false, false);
        }

        /// <summary>The middle of the window, as a place in the world.</summary>
        public static Vector3 GetCameraCenterPos() => new(Engine.Current.Root.ToWorldPoint(Engine.Current.Root.Rect.Middle), 0);
    }

    private static Canvas? FindCanvas(Node? node) => node is { IsAlive: true } ? node.Get<Canvas>() : null;
}
