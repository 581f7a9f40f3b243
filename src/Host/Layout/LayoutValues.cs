using System.Globalization;
using System.Numerics;

namespace Cardwise.Host;

/// <summary>
/// Turns the texts of layout files into values: numbers, sizes, colours, styles and sprites by name, and whatever a higher
/// layer teaches it.
/// </summary>
public sealed class LayoutValues
{
    private readonly Dictionary<Type, Func<string, object?>> readers = [];

    public LayoutValues()
    {
        Teach(text => text);
        Teach(text => text is "on" or "true");
        Teach(text => int.Parse(text, CultureInfo.InvariantCulture));
        Teach(text => float.Parse(text, CultureInfo.InvariantCulture));
        Teach(ReadVector);
        Teach(ReadColor);
        Teach(ReadBorders);
        Teach(Styles.Shape);
        Teach(Styles.Text);
        Teach(Sprites.Get);
    }

    /// <summary>Adds or replaces the reader for a type. It throws <see cref="FormatException"/> for a text it cannot read.</summary>
    public void Teach<T>(Func<string, T> read) => readers[typeof(T)] = text => read(text);

    public object? Read(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (readers.TryGetValue(type, out var read)) return read(text);
        if (type.IsEnum) return Enum.Parse(type, text.Replace("-", ""), ignoreCase: true);
        if (type.IsArray) return ReadArray(type.GetElementType()!, text);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IReadOnlyList<>)) return ReadArray(type.GenericTypeArguments[0], text);
        throw new FormatException($"values of type {type.Name} cannot be written in a layout");
    }

    public static float[] Numbers(string text) =>
        [.. text.Split(',').Select(part => float.Parse(part, CultureInfo.InvariantCulture))];

    private Array ReadArray(Type element, string text)
    {
        var parts = text.Length == 0 ? [] : text.Split(',');
        var array = Array.CreateInstance(element, parts.Length);
        for (var i = 0; i < parts.Length; i++) array.SetValue(Read(element, parts[i]), i);
        return array;
    }

    private static Vector2 ReadVector(string text)
    {
        var numbers = Numbers(text);
        return numbers.Length == 1 ? new(numbers[0]) : new(numbers[0], numbers[1]);
    }

    /// <summary>Left, top, right, bottom, as the margins of "fill".</summary>
    private static Borders ReadBorders(string text)
    {
        var numbers = Numbers(text);
        return numbers.Length == 1 ? Borders.All(numbers[0]) : new(numbers[0], numbers[3], numbers[2], numbers[1]);
    }

    /// <summary>A name or "#RRGGBB", with an alpha after a slash if wanted: "ink/0.6".</summary>
    private static Color ReadColor(string text)
    {
        var slash = text.IndexOf('/');
        return slash < 0
            ? Styles.Color(text)
            : Styles.Color(text[..slash]).Fade(float.Parse(text[(slash + 1)..], CultureInfo.InvariantCulture));
    }
}
