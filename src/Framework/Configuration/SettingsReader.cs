using System.Collections;
using System.Reflection;
using System.Text.Json;

namespace ZendaFramework;

/// <summary>
/// Fills objects from the settings file. The start waits for its settings, and a serialiser takes longer to get going than
/// there is to read.
/// </summary>
internal static class SettingsReader
{
    private const BindingFlags AnyCase = BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase;

    /// <summary>Members and keys that the settings lack stay as they are.</summary>
    public static void Fill(object target, JsonElement values)
    {
        foreach (var value in values.EnumerateObject())
        {
            if (target is IDictionary entries)
            {
                var types = target.GetType().GetGenericArguments();
                entries[ReadText(value.Name, types[0])] = Read(value.Value, types[1]);
            }
            else if (target.GetType().GetProperty(value.Name, AnyCase) is { CanWrite: true } member)
                member.SetValue(target, Read(value.Value, member.PropertyType));
        }
    }

    private static object? Read(JsonElement value, Type type)
    {
        if (type == typeof(string) || type.IsEnum) return ReadText(value.ToString(), type);
        if (value.ValueKind != JsonValueKind.Object) return value.Deserialize(type);
        var target = Activator.CreateInstance(type)!;
        Fill(target, value);
        return target;
    }

    private static object ReadText(string text, Type type) => type.IsEnum ? Enum.Parse(type, text, ignoreCase: true) : text;
}
