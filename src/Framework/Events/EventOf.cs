namespace ZendaFramework;

/// <summary>The event that bears the name of its content.</summary>
internal static class EventOf<T> where T : IEventContent
{
    public static readonly EventID Id = Enum.Parse<EventID>(typeof(T).Name);
}
