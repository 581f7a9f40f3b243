using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace ZendaFramework;

/// <summary>All public members are written. Those that hold a value of their own are read back, in place of what the constructor gave.</summary>
internal sealed class SavedMembersResolver(KnownTypeNames names) : KnownSubtypesResolver(names)
{
    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        property.ObjectCreationHandling = ObjectCreationHandling.Replace;
        if (!property.Writable && FindReadOnlyField(member) is { } field)
            (property.Writable, property.ValueProvider) = (true, new ReflectionValueProvider(field));
        property.ValueProvider = new SavedMember(member, property.ValueProvider!, property.Writable);
        return property;
    }

    /// <summary>Such as the one behind a list that is declared with a getter only.</summary>
    private static FieldInfo? FindReadOnlyField(MemberInfo member) =>
        (member as FieldInfo ?? member.DeclaringType!.GetField($"<{member.Name}>k__BackingField", BindingFlags.NonPublic | BindingFlags.Instance))
        is { IsInitOnly: true } field ? field : null;
}
