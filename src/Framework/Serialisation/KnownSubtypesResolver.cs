/*
 * Marks members, array items and dictionary values whose declared class carries
 * KnownSubtypesAttribute, so that their JSON may hold a type name. The base resolver calls the
 * overrides while it builds a contract, and each asks HandlingOf about the declared type. The
 * listed classes enter the shared KnownTypeNames there, before the binder has to look one up.
 */
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace ZendaFramework;

/// <summary>Lets type names into JSON text exactly where a member is declared with a class that lists its subtypes.</summary>
internal class KnownSubtypesResolver(KnownTypeNames names) : DefaultContractResolver
{
    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        property.TypeNameHandling = HandlingOf(property.PropertyType);
        return property;
    }

    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var contract = base.CreateArrayContract(objectType);
        contract.ItemTypeNameHandling = HandlingOf(contract.CollectionItemType);
        return contract;
    }

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        contract.ItemTypeNameHandling = HandlingOf(contract.DictionaryValueType);
        return contract;
    }

    private TypeNameHandling? HandlingOf(Type? declared)
    {
        // Null leaves the serializer's own setting in force. An attribute on a base class does not
        // count for a member declared with a derived one.
        if (declared?.GetCustomAttribute<KnownSubtypesAttribute>(inherit: false) is not { } known) return null;
        names.Allow(known.Types);
        // Auto writes a name only where the value's class differs from the declared one.
        return TypeNameHandling.Auto;
    }
}
