using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.EasterBasketEggEndTimeOpen"/>
public sealed record EasterBasketEggEndTimeOpen(int Pack, int Egg) : IEventContent
{
    public static EventID Event => EventID.EasterBasketEggEndTimeOpen;
}

/// <inheritdoc cref="EventID.EasterBasketEggRecived"/>
public sealed record EasterBasketEggRecived(int Pack, int Egg) : IEventContent
{
    public static EventID Event => EventID.EasterBasketEggRecived;
}
