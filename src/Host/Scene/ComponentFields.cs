/*
 * Gives a freshly cloned component its own references, since a memberwise clone still shares them
 * with its original. Node.Copy first builds the whole tree and fills twins, which leads from each
 * original node and component to its copy; only then does it call Adopt, because a field may point
 * anywhere in the tree. OnCopied follows when all components are done.
 */
using System.Collections;
using System.Reflection;

namespace Cardwise.Host;

/// <summary>
/// Makes a copied component independent of its original: references to copied nodes and components lead to the copies,
/// arrays and the usual collections are its own, listeners and running tweens are dropped. Anything else that can change
/// belongs into <see cref="Component.OnCopied"/>.
/// </summary>
internal static class ComponentFields
{
    private static readonly Dictionary<Type, FieldInfo[]> FieldsByType = [];

    public static void Adopt(Component component, Dictionary<object, object> twins)
    {
        foreach (var field in FieldsOf(component.GetType()))
        {
            if (field.GetValue(component) is not { } value) continue;
            var own = OwnValue(value, twins);
            if (own != value) field.SetValue(component, own);
        }
    }

    /// <summary>
    /// Copies go one level deep: an array of arrays gets a new outer array, but its inner ones stay
    /// shared. Collections of other kinds, and classes that merely derive from List, come back as
    /// they are.
    /// </summary>
    private static object? OwnValue(object value, Dictionary<object, object> twins)
    {
        // A delegate kept here would let the copy call the original's listeners.
        if (value is Delegate or Tween) return null;
        if (twins.TryGetValue(value, out var twin)) return twin;
        if (value is Array array) return WithTwins((Array)array.Clone(), twins);
        var type = value.GetType();
        if (!type.IsGenericType || value is not IEnumerable items) return value;
        var kind = type.GetGenericTypeDefinition();
        if (kind == typeof(List<>)) return WithTwins((IList)Activator.CreateInstance(type, value)!, twins);
        if (kind == typeof(Dictionary<,>)) return Copy((IDictionary)value, twins);
        // A set has no index through which to swap items, so it is rebuilt from an array, with the
        // same comparer to keep its idea of equality.
        if (kind == typeof(HashSet<>)) return Activator.CreateInstance(type, ToArray(items, type, twins), ComparerOf(value));
        if (kind == typeof(Queue<>)) return Activator.CreateInstance(type, ToArray(items, type, twins));
        return value;
    }

    private static IList WithTwins(IList list, Dictionary<object, object> twins)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i] is { } item && twins.TryGetValue(item, out var twin)) list[i] = twin;
        return list;
    }

    /// <summary>
    /// Keys are swapped as well as values, so a dictionary keyed by child nodes finds the copied
    /// children.
    /// </summary>
    private static IDictionary Copy(IDictionary original, Dictionary<object, object> twins)
    {
        var copy = (IDictionary)Activator.CreateInstance(original.GetType(), ComparerOf(original))!;
        foreach (DictionaryEntry entry in original)
            copy[twins.GetValueOrDefault(entry.Key, entry.Key)] = entry.Value == null ? null : twins.GetValueOrDefault(entry.Value, entry.Value);
        return copy;
    }

    private static IList ToArray(IEnumerable items, Type collection, Dictionary<object, object> twins)
    {
        var list = items.Cast<object>().ToArray();
        // The constructors want a sequence of the exact item type; an object array would not do
        // for a set of int. The order is kept, so a queue gives out its items as before.
        var array = Array.CreateInstance(collection.GenericTypeArguments[0], list.Length);
        list.CopyTo(array, 0);
        return WithTwins(array, twins);
    }

    private static object? ComparerOf(object collection) => collection.GetType().GetProperty("Comparer")!.GetValue(collection);

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (FieldsByType.TryGetValue(type, out var fields)) return fields;
        var found = new List<FieldInfo>();
        // Goes up class by class, because GetFields leaves out the private fields of base classes;
        // DeclaredOnly keeps the others from turning up twice. It ends before Component, whose
        // Node was already set by CopyTo. Strings cannot change and structs were copied by the
        // clone, so both are skipped.
        for (var level = type; level != null && level != typeof(Component); level = level.BaseType)
        {
            found.AddRange(level
                .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.FieldType.IsValueType && field.FieldType != typeof(string)));
        }
        return FieldsByType[type] = [.. found];
    }
}
