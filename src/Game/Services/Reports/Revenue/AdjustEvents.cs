using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.AdjustEventSuccess"/>
public sealed record AdjustEventSuccess(string Token, string Response) : IEventContent
{
    public static EventID Event => EventID.AdjustEventSuccess;
}

/// <inheritdoc cref="EventID.AdjustEventFailure"/>
public sealed record AdjustEventFailure(string Token, string Response) : IEventContent
{
    public static EventID Event => EventID.AdjustEventFailure;
}
