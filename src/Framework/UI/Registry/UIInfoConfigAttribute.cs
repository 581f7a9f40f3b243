using System.Collections.Concurrent;
using System.Reflection;

namespace ZendaFramework;

/// <summary>
/// Makes a class a panel that can be opened by its type: its layout has the same name. The class is registered when anything
/// first asks for it.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class UIInfoConfigAttribute : Attribute
{
    private static readonly ConcurrentDictionary<Type, UIInfoConfigAttribute?> Known = new();

    public UIInfoConfigAttribute(string uiName, int uiType = 0, bool isPermanent = false, bool isNeedRefreshHome = false, int cacheCount = 0)
    {
        hashID = UIDataTable.IdOf(uiName);
        this.uiType = uiType;
        this.isPermanent = isPermanent;
        this.isNeedRefreshHome = isNeedRefreshHome;
        this.cacheCount = cacheCount;
        UIDataTable.AddPanelData(hashID, uiName, null, true, cacheCount);
        if (isPermanent) UIDataTable.AddPermanentPanel(hashID);
        if (isNeedRefreshHome) UIDataTable.AddNeedRefreshHomePanel(hashID);
    }

    /// <summary>The panel's id in the registry.</summary>
    public int hashID { get; }

    public int uiType { get; }

    /// <summary>The panel is part of the bare home screen.</summary>
    public bool isPermanent { get; }

    /// <summary>Closing the panel refreshes the home screen.</summary>
    public bool isNeedRefreshHome { get; }

    public int cacheCount { get; }

    /// <summary>The registration of a panel class, or null when it has none.</summary>
    public static UIInfoConfigAttribute? Of(Type panel) =>
        Known.GetOrAdd(panel, static type => type.GetCustomAttribute<UIInfoConfigAttribute>());
}
