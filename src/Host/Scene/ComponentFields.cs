using System.Collections;
using System.Reflection;

namespace Cardwise.Host;

/// <summary>
/// Makes a copied component independent of its original: references to copied nodes and components lead to the copies,
/// lists and arrays are its own, listeners are dropped. Anything else that can change belongs into <see cref="Component.OnCopied"/>.
/// </summary>
internal static class ComponentFields
{
    private static readonly Dictionary<Type, FieldInfo[]> FieldsByType = [];

    public static void Adopt(Component component, Dictionary<object, object> twins)
    {
        foreach (var field in FieldsOf(component.GetType()))
        {
            if (field.GetValue(component) is not { } value) continue;
            if (value is Delegate) field.SetValue(component, null);
            else if (twins.TryGetValue(value, out var twin)) field.SetValue(component, twin);
            else if (value is Array array) field.SetValue(component, Own((Array)array.Clone(), twins));
            else if (value is IList list && value.GetType().IsGenericType)
                field.SetValue(component, Own((IList)Activator.CreateInstance(value.GetType(), list)!, twins));
        }
    }

    private static IList Own(IList list, Dictionary<object, object> twins)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i] is { } item && twins.TryGetValue(item, out var twin)) list[i] = twin;
        return list;
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (FieldsByType.TryGetValue(type, out var fields)) return fields;
        var found = new List<FieldInfo>();
        for (var level = type; level != null && level != typeof(Component); level = level.BaseType)
        {
            found.AddRange(level
                .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.FieldType.IsValueType && field.FieldType != typeof(string)));
        }
        return FieldsByType[type] = [.. found];
    }
}
