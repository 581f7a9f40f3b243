namespace Cardwise.Host;

/// <summary>
/// Knows all layout files: the shared ones, whose templates every screen may use, and one for each screen.
/// </summary>
/// <remarks>The format is described in <c>content/layouts/README.md</c>.</remarks>
public sealed class LayoutLibrary(LayoutTypes types)
{
    private readonly Dictionary<string, LayoutTemplate> templates = [];

    public LayoutTypes Types { get; } = types;

    public LayoutValues Values { get; } = new();

    /// <summary>Takes the templates of a shared file in. A broken file is logged and gives what it can.</summary>
    public void AddShared(string file, string text)
    {
        try
        {
            foreach (var element in LayoutReader.Read(file, text)) AddShared(element);
        }
        catch (LayoutException problem)
        {
            HostLog.Error(problem.Message);
        }
    }

    /// <summary>
    /// Makes the node tree of a screen from its file's text. The tree sleeps until it gets a parent. A line that is wrong is
    /// logged with its place and leaves a visible mark; the rest of the screen still stands.
    /// </summary>
    public Node Create(string file, string text)
    {
        try
        {
            var elements = LayoutReader.Read(file, text);
            foreach (var element in elements.SkipLast(1)) AddShared(element);
            if (elements.Count == 0) throw new LayoutException(file, 1, "the file is empty");
            return new LayoutBuilder(this).Build(elements[^1]);
        }
        catch (LayoutException problem)
        {
            HostLog.Error(problem.Message);
            return LayoutBuilder.Placeholder(file);
        }
    }

    /// <summary>Makes a node from a shared template alone, with its parameters.</summary>
    public Node CreateFromTemplate(string template, string name, params (string Key, string Text)[] values)
    {
        var given = values.Select(value => new LayoutValue(value.Key, value.Text)).ToList();
        return new LayoutBuilder(this).Build(new LayoutElement(template, 0, name, template, given));
    }

    internal LayoutTemplate? Template(string name) => templates.GetValueOrDefault(name);

    private void AddShared(LayoutElement element)
    {
        if (element.Name != "template") throw element.Problem($"'{element.Name}' is not a template");
        // A screen that opens again brings its own templates again.
        if (Template(element.Kind) is { } known && known.Element.File != element.File)
            throw element.Problem($"template '{element.Kind}' exists already");
        templates[element.Kind] = new LayoutTemplate(element);
    }
}
