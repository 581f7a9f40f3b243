using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Runs a wave through the letters of the text beside it, once a second: seven letters rise and take other colours. For
/// short texts on one line.
/// </summary>
public sealed class MeshTextColorWave : Component
{
    private const float Lift = 20;
    private const int Reach = 3;

    private readonly List<(Text Letter, float BaseY)> letters = [];
    private Text? source;
    private string shownText = "";

    /// <summary>The colours from a resting letter to the crest.</summary>
    public Gradient Rainbow { get; set; } = new(
        new ColorStop(0, Color.White), new ColorStop(0.35f, new(1, 0.85f, 0.3f)), new ColorStop(0.7f, new(1, 0.45f, 0.35f)), new ColorStop(1, new(0.55f, 0.75f, 1)));

    protected override void OnDisable() => Clear();

    protected override void OnLateFrame()
    {
        source ??= Get<Text>();
        if (source == null) return;
        if (shownText != source.Value) Split(source);
        var share = Engine.Current.Clock.Time % 1;
        var head = (int)(share * letters.Count - 1);
        for (var i = 0; i < letters.Count; i++)
        {
            var (letter, baseY) = letters[i];
            var rate = Math.Max(0, 1 - Math.Abs(head - i) / (float)Reach);
            letter.Node.LocalPosition = letter.Node.LocalPosition with { Y = baseY + Lift * rate };
            letter.Tint = Rainbow.At(rate);
        }
    }

    /// <summary>Each letter gets a node of its own, so that moving it draws nothing anew.</summary>
    private void Split(Text text)
    {
        Clear();
        shownText = text.Value;
        var glyphs = text.GlyphCount;
        for (var i = 0; i < glyphs && i < shownText.Length; i++)
        {
            var box = text.GlyphBox(i);
            var node = new Node("Letter", Node) { Size = box.Size, LocalPosition = box.Middle };
            var letter = node.Add<Text>();
            (letter.FontSize, letter.Weight, letter.Color, letter.Fit) = (text.FontSize, text.Weight, Color.White, TextFit.None);
            (letter.Value, letter.TakesTaps) = (shownText[i].ToString(), false);
            letters.Add((letter, box.Middle.Y));
        }
        text.Alpha = 0;
    }

    private void Clear()
    {
        foreach (var (letter, _) in letters) letter.Node.Destroy();
        letters.Clear();
        shownText = "";
        if (source != null) source.Alpha = 1;
    }
}
