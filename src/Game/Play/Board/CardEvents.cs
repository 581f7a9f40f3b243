using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.CardEvent_Select"/>
public sealed record CardEvent_Select(BaseCard Card) : IEventContent;

/// <inheritdoc cref="EventID.CardEvent_UnSelect"/>
public sealed record CardEvent_UnSelect(BaseCard Card) : IEventContent;

/// <inheritdoc cref="EventID.CardEvent_CardSubmit"/>
public sealed record CardEvent_CardSubmit(BaseCard Card) : IEventContent;

/// <inheritdoc cref="EventID.CardEvent_Hammer"/>
public sealed record CardEvent_Hammer(BaseCard Card) : IEventContent;

/// <inheritdoc cref="EventID.CardEvent_Recycle"/>
public sealed record CardEvent_Recycle(CardData Card) : IEventContent;

/// <inheritdoc cref="EventID.RecycleItem"/>
public sealed record RecycleItem(int Item) : IEventContent;

/// <inheritdoc cref="EventID.SelectGridChange"/>
public sealed record SelectGridChange(int LastSlot) : IEventContent;

/// <inheritdoc cref="EventID.SelectCardStateChange"/>
public sealed record SelectCardStateChange(bool IsFull, int Cards) : IEventContent;
