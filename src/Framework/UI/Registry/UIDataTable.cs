using System.Runtime.CompilerServices;

namespace ZendaFramework;

/// <summary>The kinds of panels by id. Entries are never removed.</summary>
public static class UIDataTable
{
    private static readonly Dictionary<int, UIData> Kinds = [];
    private static readonly HashSet<int> Permanent = [];
    private static readonly HashSet<int> NeedRefreshHome = [];

    /// <summary>The first registration of an id wins; another name with the same id is a mistake that must not pass unseen.</summary>
    public static void Add(UIData? data)
    {
        if (data == null || Kinds.TryAdd(data.uiID, data)) return;
        if (Kinds[data.uiID].name != data.name)
            throw new InvalidOperationException($"The panels {Kinds[data.uiID].name} and {data.name} have the same id.");
    }

    public static void AddPanelData(int uiHashID, string uiName, Type? pType, bool singleton, int cacheCount) =>
        Add(new UIData(uiHashID, pType, uiName, singleton, cacheCount));

    public static void AddPanelData<T>(T uiID, Type? pType, bool singleton, int cacheCount) where T : struct =>
        AddPanelData(ToId(uiID), uiID.ToString()!, pType, singleton, cacheCount);

    public static void AddPanelDataCache<T>(T uiID, int cacheCount) where T : struct => AddPanelData(uiID, null, true, cacheCount);

    public static void AddPermanentPanel(int uiID) => Permanent.Add(uiID);

    public static void AddNeedRefreshHomePanel(int uiID) => NeedRefreshHome.Add(uiID);

    public static bool IsPermanentPanel(int uiID) => Permanent.Contains(uiID);

    public static bool IsNeedRefreshHomePanel(int uiID) => NeedRefreshHome.Contains(uiID);

    public static UIData? Get(int uiID) => Kinds.GetValueOrDefault(uiID);

    public static UIData? Get<T>(T uiID) where T : struct => Get(ToId(uiID));

    public static int ToId<T>(T uiID) where T : struct => Unsafe.BitCast<T, int>(uiID);

    /// <summary>The same id for the same name in every run; far away from the ids of the framework's own panels.</summary>
    public static int IdOf(string uiName)
    {
        var hash = 2166136261u;
        foreach (var c in uiName) hash = (hash ^ c) * 16777619u;
        return (int)(hash | 0x40000000) & int.MaxValue;
    }
}
