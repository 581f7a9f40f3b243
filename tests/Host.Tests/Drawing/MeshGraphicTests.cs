/*
 * Draws MeshGraphic through the Pixels canvas and reads back single points, to check that mesh
 * modifiers, tint, group fade and sprite direction reach the screen.
 */
using SkiaSharp;

namespace Cardwise.Host.Tests;

public sealed class MeshGraphicTests
{
    [Fact]
    public void A_mesh_is_drawn_as_its_modifier_leaves_it_and_follows_tint_and_fade()
    {
        using var pixels = new Pixels();
        var node = new Node("Mesh", pixels.Root) { Size = new(80) };
        var graphic = node.Add<MeshGraphic>();
        node.Add<UpperLeftHalf>();
        graphic.Tint = new(1, 0, 0);
        pixels.Draw();
        // The modifier keeps one triangle of the quad, so the opposite corner stays black.
        Assert.Equal(("#FF0000", "#000000"), (pixels.ColorAt(-20, 20), pixels.ColorAt(20, -20)));

        graphic.Tint = new(0, 1, 0);
        node.Add<Group>().Alpha = 0.2f;
        pixels.Draw();
        // Full green at an alpha of 0.2 over black gives 0.2 x 255 = 51, which is 33 in hex.
        Assert.Equal("#003300", pixels.ColorAt(-20, 20));
    }

    [Fact]
    public void A_sprite_lies_upright_on_the_quad()
    {
        using var pixels = new Pixels();
        using var bitmap = new SKBitmap(16, 16);
        bitmap.Erase(SKColors.Blue);
        // Bitmap rows run downwards while ColorAt counts y upwards. A sprite drawn upside down
        // would show its red quarter at (-20, -20).
        bitmap.Erase(SKColors.Red, new(0, 0, 8, 8));
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        new Node("Mesh", pixels.Root) { Size = new(80) }.Add<MeshGraphic>().Sprite = Sprite.Decode("corner", png.ToArray());
        pixels.Draw();
        Assert.Equal(("#FF0000", "#0000FF", "#0000FF"), (pixels.ColorAt(-20, 20), pixels.ColorAt(20, 20), pixels.ColorAt(-20, -20)));
    }

    private sealed class UpperLeftHalf : Component, IMeshModifier
    {
        public void ModifyMesh(Mesh mesh)
        {
            // The corners are taken out before Clear empties the mesh; the first three form one
            // triangle.
            var corners = mesh.ToTriangleList();
            mesh.Clear();
            corners[..3].ForEach(mesh.AddVertex);
            mesh.AddTriangle(0, 1, 2);
        }
    }
}
