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
        member = type.GetProperties(flags).FirstOrDefault(property => property.CanWrite && Matches(property)) as MemberInfo
            ?? type.GetFields(flags).FirstOrDefault(Matches);
        return Members[(type, key)] = member;

        bool Matches(MemberInfo candidate) => string.Equals(candidate.Name, name, StringComparison.OrdinalIgnoreCase);
    }

    public static Type TypeOf(MemberInfo member) => member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

    public static void Set(Component component, MemberInfo member, object? value)
    {
        if (member is PropertyInfo property) property.SetValue(component, value);
        else ((FieldInfo)member).SetValue(component, value);
    }
}
