using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Hears when its panel's canvases got new drawing orders.</summary>
public abstract class SortingOrderObserver : Component
{
    public abstract void OnSortingOrderUpdate();
}
