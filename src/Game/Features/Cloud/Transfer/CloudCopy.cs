using ZendaFramework;

namespace MainGame;

/// <summary>What an archive holds: whose save it is, how far it is, its items, and its records by the full names of their classes.</summary>
public sealed record CloudCopy(string uid, int curLevel, Dictionary<int, int> itemDic, Dictionary<string, IDataClass> result);
