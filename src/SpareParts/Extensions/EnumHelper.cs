namespace ZendaFramework;

/// <summary>Random members of an enumeration.</summary>
public static class EnumHelper
{
    public static M GetRandomEnum<M>() where M : struct, Enum => GetRandomEnum<M>([]);

    public static M GetRandomEnum<M>(M except) where M : struct, Enum => GetRandomEnum([except]);

    /// <summary>At least one member must be left beside the excepted ones.</summary>
    public static M GetRandomEnum<M>(List<M> except) where M : struct, Enum =>
        Enum.GetValues<M>().Except(except).ToArray().GetRandomChilds(1)[0];

    /// <summary>Some members, which may repeat; none when the enumeration has fewer than that.</summary>
    public static List<M> GetRandomEnumByCount<M>(int count, List<M> except) where M : struct, Enum =>
        Enum.GetValues<M>().Length < count ? [] : [.. Enumerable.Range(0, count).Select(_ => GetRandomEnum(except))];
}
