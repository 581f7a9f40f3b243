using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.EasterBasketEggEndTimeOpen"/>
public sealed record EasterBasketEggEndTimeOpen(int Pack, int Egg) : IEventContent;

/// <inheritdoc cref="EventID.EasterBasketEggRecived"/>
public sealed record EasterBasketEggRecived(int Pack, int Egg) : IEventContent;
