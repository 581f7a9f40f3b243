using ZendaFramework;

namespace MainGame;

public static class RequestLog
{
    /// <summary>A request came to nothing. On a device without a network that is to be expected, and no error.</summary>
    public static void Failed(string text)
    {
        if (CustomExtensions.GetInternetState()) Log.e(text);
        else Log.w(text);
    }
}
