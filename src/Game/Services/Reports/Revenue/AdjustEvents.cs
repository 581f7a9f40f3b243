using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.AdjustEventSuccess"/>
public sealed record AdjustEventSuccess(string Token, string Response) : IEventContent;

/// <inheritdoc cref="EventID.AdjustEventFailure"/>
public sealed record AdjustEventFailure(string Token, string Response) : IEventContent;
