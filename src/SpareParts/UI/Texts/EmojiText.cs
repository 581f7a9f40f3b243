using System.Numerics;
using System.Text.RegularExpressions;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A rich text with small pictures in it, each in place of a tag of the <see cref="EmojiTable"/>. Other brackets stay as they are.</summary>
public sealed partial class EmojiText : MyText
{
    /// <summary>As wide as a letter is high.</summary>
    private const string Gap = "\u2003";

    /// <summary>Left out at each side of a picture, so that nothing of its neighbour on the sheet bleeds in.</summary>
    private const float Rim = 1 / 64f;

    private readonly List<(int Glyph, Rect Area)> emoji = [];
    private (int Version, Rect Rect)? placed;

    protected override string ToShown(string value)
    {
        emoji.Clear();
        placed = null;
        var hidden = 0;
        return !IsRich ? value : TagOrMark().Replace(value, match =>
        {
            if (match.Value[0] == '<') hidden += match.Length;
            if (!EmojiTable.TryFind(match.Value, out var area)) return match.Value;
            emoji.Add((match.Index - hidden, area));
            hidden += match.Length - Gap.Length;
            return Gap;
        });
    }

    protected override void OnLateFrame()
    {
        if (placed == (Version, Node.Rect)) return;
        placed = (Version, Node.Rect);
        var pictures = (Node.Find(nameof(Pictures)) ?? new Node(nameof(Pictures), Node)).GetOrAdd<Pictures>();
        (pictures.Node.LocalPosition, pictures.TakesTaps, pictures.Sprite) = (Vector2.Zero, false, Sprites.Get(EmojiTable.SheetName));
        pictures.MarkMeshChanged();
    }

    [GeneratedRegex(@"\[[a-z0-9A-Z]+\]|</?(?:color|size|link)\b[^>]*>")]
    private static partial Regex TagOrMark();

    private sealed class Pictures : MeshGraphic
    {
        protected override void BuildMesh(Mesh mesh)
        {
            if (Node.Parent?.Get<EmojiText>() is not { } text) return;
            foreach (var (glyph, area) in text.emoji.Where(one => one.Glyph < text.GlyphCount))
            {
                var box = text.GlyphBox(glyph);
                mesh.AddQuad(Corner(-1, -1), Corner(-1, 1), Corner(1, 1), Corner(1, -1));

                MeshVertex Corner(float x, float y) =>
                    new(box.Middle + new Vector2(x, y) * box.Width / 2, Color.White, area.Middle + new Vector2(x, y) * area.Size * (0.5f - Rim));
            }
        }
    }
}
