namespace Cardwise.Host;

/// <summary>One line of a layout file with the lines indented below it.</summary>
internal sealed record LayoutElement(string File, int Line, string Name, string Kind, IReadOnlyList<LayoutValue> Values)
{
    public List<LayoutElement> Children { get; } = [];

    public string? Value(string key) => Values.FirstOrDefault(value => value.Key == key)?.Text;

    public LayoutException Problem(string message) => new(File, Line, message);
}

/// <summary>A <c>key=text</c> of a line; a key alone has the text "on".</summary>
internal sealed record LayoutValue(string Key, string Text);

/// <summary>What is wrong with a layout file, and where.</summary>
public sealed class LayoutException(string file, int line, string message) : Exception($"{file}:{line}: {message}");
