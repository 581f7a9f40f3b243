using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.ShoppingCartSelect"/>
public sealed record ShoppingCartSelect(int Index) : IEventContent
{
    public static EventID Event => EventID.ShoppingCartSelect;
}

/// <inheritdoc cref="EventID.ShoppingCartUnSelect"/>
public sealed record ShoppingCartUnSelect(int Slot) : IEventContent
{
    public static EventID Event => EventID.ShoppingCartUnSelect;
}
