namespace ZendaFramework;

public static class EventContents
{
    /// <summary>Sends the event with this as its only argument.</summary>
    /// <returns><see cref="EnumEventSystem.Send{K}(K, object?[])"/></returns>
    public static bool Send<T>(this T content) where T : class, IEventContent => EnumEventSystem.S.Send(EventOf<T>.Id, content);
}
