using System.Text.RegularExpressions;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A text with small pictures in it: "[coin]" stands for the sprite of that name. Other brackets stay as they are.</summary>
public sealed partial class EmojiText : MyText
{
    /// <summary>As wide as a letter is high.</summary>
    private const char Gap = '\u2003';

    private readonly List<Node> pictures = [];

    public void SetEmojiText(string text)
    {
        foreach (var picture in pictures) picture.Destroy();
        pictures.Clear();

        var found = new List<(int At, string Name)>();
        var removed = 0;
        Value = Tag().Replace(text, match =>
        {
            var name = match.Groups[1].Value;
            if (!Sprites.Has(name)) return match.Value;
            found.Add((match.Index - removed, name));
            removed += match.Length - 1;
            return Gap.ToString();
        });
        foreach (var (at, name) in found) Show(at, name);
    }

    private void Show(int at, string name)
    {
        var box = GlyphBox(at);
        var node = new Node(name, Node) { Size = new(box.Width), LocalPosition = box.Middle };
        var image = node.Add<Image>();
        (image.SpriteName, image.PreservesAspect, image.TakesTaps) = (name, true, false);
        pictures.Add(node);
    }

    [GeneratedRegex(@"\[([a-z0-9A-Z]+)\]")]
    private static partial Regex Tag();
}
