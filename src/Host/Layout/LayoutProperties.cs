using System.Reflection;

namespace Cardwise.Host;

/// <summary>Sets public properties and fields of components by the names that layout files use: "line-height" is LineHeight.</summary>
internal static class LayoutProperties
{
    private static readonly Dictionary<(Type, string), MemberInfo?> Members = [];

    public static MemberInfo? Find(Component component, string key)
    {
        var type = component.GetType();
        if (Members.TryGetValue((type, key), out var member)) return member;
        var name = key.Replace("-", "");
        const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.IgnoreCase;
        // What code can give by its name is given so, and the component remembers it: "style" is StyleName.
        member = type.GetProperties(flags).FirstOrDefault(property => property.PropertyType == typeof(string) && Is(property, name + "Name"))
            ?? type.GetProperties(flags).FirstOrDefault(property => property.CanWrite && Is(property, name)) as MemberInfo
            ?? type.GetFields(flags).FirstOrDefault(field => Is(field, name));
        return Members[(type, key)] = member;

        static bool Is(MemberInfo candidate, string name) => string.Equals(candidate.Name, name, StringComparison.OrdinalIgnoreCase);
    }

    public static Type TypeOf(MemberInfo member) => member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

    public static void Set(Component component, MemberInfo member, object? value)
    {
        if (member is PropertyInfo property) property.SetValue(component, value);
        else ((FieldInfo)member).SetValue(component, value);
    }
}
