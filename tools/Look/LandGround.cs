/*
 * Fills a scene's root with a drawn landscape.
 */
using System.Numerics;
using Cardwise.Host;

namespace Cardwise.Look;

/// <summary>A land as the ground of a scene.</summary>
public sealed class LandGround : PictureGraphic
{
    public static void Add(Node root)
    {
        var node = new Node("Ground", root);
        // First among the root's children, so that those already there are drawn over it.
        node.SiblingIndex = 0;
        node.Fill();
        node.Add<LandGround>();
    }

    protected override Picture CreatePicture(Vector2 size) => new LandscapePicture(new LandPlan("First Light"), size.X, size.Y, LandView.Soft);
}
