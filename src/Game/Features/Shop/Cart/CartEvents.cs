using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.ShoppingCartSelect"/>
public sealed record ShoppingCartSelect(int Index) : IEventContent;

/// <inheritdoc cref="EventID.ShoppingCartUnSelect"/>
public sealed record ShoppingCartUnSelect(int Slot) : IEventContent;
