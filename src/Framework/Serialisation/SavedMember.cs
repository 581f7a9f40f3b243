using System.Collections;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace ZendaFramework;

/// <summary>
/// A member of a saved object. It holds a file to what the class declares: where that allows no null, a member keeps what its
/// constructor gave it, and a collection inside another one becomes empty. Any other null inside a collection throws.
/// </summary>
internal sealed class SavedMember(MemberInfo member, IValueProvider plain, bool isReadBack) : IValueProvider
{
    private NullabilityInfo Declared => field ??= member is PropertyInfo property
        ? new NullabilityInfoContext().Create(property)
        : new NullabilityInfoContext().Create((FieldInfo)member);

    /// <summary>A value that only follows from others cannot keep those from being saved.</summary>
    public object? GetValue(object target)
    {
        try
        {
            return plain.GetValue(target);
        }
        catch (JsonSerializationException) when (!isReadBack)
        {
            return null;
        }
    }

    public void SetValue(object target, object? value)
    {
        if (value == null && Declared.ReadState == NullabilityState.NotNull) return;
        if (value is ICollection) Mend(value, Declared);
        plain.SetValue(target, value);
    }

    private void Mend(object collection, NullabilityInfo declared)
    {
        if ((declared.ElementType ?? declared.GenericTypeArguments.LastOrDefault()) is not { Type.IsValueType: false } held) return;
        if (collection is IDictionary entries)
            foreach (var key in entries.Keys.Cast<object>().ToArray()) entries[key] = Mended(entries[key], held);
        else if (collection is IList { IsReadOnly: false } items)
            for (var i = 0; i < items.Count; i++) items[i] = Mended(items[i], held);
    }

    private object? Mended(object? value, NullabilityInfo declared)
    {
        if (value is ICollection) Mend(value, declared);
        if (value != null || declared.ReadState != NullabilityState.NotNull) return value;
        return declared.Type != typeof(string) && declared.Type.IsAssignableTo(typeof(IEnumerable))
            ? JsonConvert.DeserializeObject(declared.Type.IsAssignableTo(typeof(IDictionary)) ? "{}" : "[]", declared.Type)
            : throw new JsonSerializationException($"{member.Name} holds a null.");
    }
}
