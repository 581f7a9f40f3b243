using System.Text;

namespace Cardwise.Host;

/// <summary>
/// Reads the text of a layout file into its tree of lines. A line is a name, a colon, a kind and values:
/// <c>Play: green-button key=Common_Play at=250,1240,580,138</c>; lines without a colon are statements such as
/// <c>with MyButton sound=3</c>, whose first word is their name. Two blanks indent by one level, "#" at the start of a
/// word begins a comment, quotes keep blanks together.
/// </summary>
internal static class LayoutReader
{
    public static List<LayoutElement> Read(string file, string text)
    {
        var top = new List<LayoutElement>();
        var open = new Stack<(int Indent, List<LayoutElement> Children)>();
        open.Push((-1, top));
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var indent = line.Length - line.TrimStart(' ').Length;
            var words = Words(file, number, line.Trim());
            if (words.Count == 0) continue;
            if (indent % 2 != 0 || line.Contains('\t')) throw new LayoutException(file, number, "indent by two blanks a level");
            while (open.Peek().Indent >= indent) open.Pop();
            if (indent > open.Peek().Indent + 2 && open.Peek().Indent >= 0) throw new LayoutException(file, number, "indented too deep");
            var element = Element(file, number, words);
            open.Peek().Children.Add(element);
            open.Push((indent, element.Children));
        }
        return top;
    }

    private static LayoutElement Element(string file, int line, List<string> words)
    {
        var isNode = words[0].EndsWith(':');
        var name = isNode ? words[0][..^1] : words[0];
        var kind = words.Count > 1 && !words[1].Contains('=') ? words[1] : "";
        var values = new List<LayoutValue>();
        foreach (var word in words.Skip(kind == "" ? 1 : 2))
        {
            var split = word.IndexOf('=');
            values.Add(split < 0 ? new(word, "on") : new(word[..split], word[(split + 1)..]));
        }
        return new(file, line, name, isNode && kind == "" ? "node" : kind, values);
    }

    private static List<string> Words(string file, int number, string line)
    {
        var words = new List<string>();
        var word = new StringBuilder();
        bool quoted = false, begun = false;
        for (var i = 0; i < line.Length; i++)
        {
            var c = line[i];
            if (c == '"')
            {
                quoted = !quoted;
                begun = true;
            }
            else if (c == ' ' && !quoted)
            {
                if (begun) words.Add(word.ToString());
                word.Clear();
                begun = false;
            }
            else if (c == '#' && !quoted && !begun && (i + 1 == line.Length || line[i + 1] == ' '))
            {
                return words;
            }
            else
            {
                if (c == '\\' && quoted && i + 1 < line.Length) c = line[++i] == 'n' ? '\n' : line[i];
                word.Append(c);
                begun = true;
            }
        }
        if (quoted) throw new LayoutException(file, number, "a quote is not closed");
        if (begun) words.Add(word.ToString());
        return words;
    }
}
