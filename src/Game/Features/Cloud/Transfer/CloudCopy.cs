using ZendaFramework;

namespace MainGame;

/// <summary>What an archive holds: whose save it is, how far it is, its items, and its records by the full names of their classes.</summary>
public sealed record CloudCopy(string uid, int curLevel, Dictionary<int, int> itemDic, Dictionary<string, IDataClass> result)
{
    /// <summary>Tells this archive from all others.</summary>
    public string Mark { get; init; } = "";

    /// <summary>Some of it cannot be read here.</summary>
    public bool IsDamaged { get; init; }

    public T? Find<T>() where T : IDataClass => result.Values.OfType<T>().FirstOrDefault();
}
