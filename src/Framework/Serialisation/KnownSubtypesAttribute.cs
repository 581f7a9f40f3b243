namespace ZendaFramework;

/// <summary>
/// Names the classes that may stand where a member is declared with this class. Only for these does JSON text carry and
/// choose a type name; any other name in a text is refused.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface)]
public sealed class KnownSubtypesAttribute(params Type[] types) : Attribute
{
    public IReadOnlyList<Type> Types { get; } = types;
}
