using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>Adds a click action; one that is added twice runs twice.</summary>
    public static void AddListener(this Button btn, Action call) => btn.Clicked += call;

    public static void RemoveAllListeners(this Button btn) => btn.ClearClicked();
}
