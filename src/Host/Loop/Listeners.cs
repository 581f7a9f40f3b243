namespace Cardwise.Host;

internal static class Listeners
{
    /// <summary>Calls all listeners of an event; one that throws is logged and the others still run.</summary>
    public static void RaiseAll<T>(this T? listeners, string name, Action<T> call) where T : Delegate
    {
        if (listeners == null) return;
        foreach (var listener in listeners.GetInvocationList())
        {
            try
            {
                call((T)listener);
            }
            catch (Exception exception)
            {
                HostLog.Error(name, exception);
            }
        }
    }
}
