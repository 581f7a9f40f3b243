using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.CardEvent_Select"/>
public sealed record CardEvent_Select(BaseCard Card) : IEventContent
{
    public static EventID Event => EventID.CardEvent_Select;
}

/// <inheritdoc cref="EventID.CardEvent_UnSelect"/>
public sealed record CardEvent_UnSelect(BaseCard Card) : IEventContent
{
    public static EventID Event => EventID.CardEvent_UnSelect;
}

/// <inheritdoc cref="EventID.CardEvent_CardSubmit"/>
public sealed record CardEvent_CardSubmit(BaseCard Card) : IEventContent
{
    public static EventID Event => EventID.CardEvent_CardSubmit;
}

/// <inheritdoc cref="EventID.CardEvent_Hammer"/>
public sealed record CardEvent_Hammer(BaseCard Card) : IEventContent
{
    public static EventID Event => EventID.CardEvent_Hammer;
}

/// <inheritdoc cref="EventID.CardEvent_Recycle"/>
public sealed record CardEvent_Recycle(CardData Card) : IEventContent
{
    public static EventID Event => EventID.CardEvent_Recycle;
}

/// <inheritdoc cref="EventID.RecycleItem"/>
public sealed record RecycleItem(int Item) : IEventContent
{
    public static EventID Event => EventID.RecycleItem;
}

/// <inheritdoc cref="EventID.SelectGridChange"/>
public sealed record SelectGridChange(int LastSlot) : IEventContent
{
    public static EventID Event => EventID.SelectGridChange;
}

/// <inheritdoc cref="EventID.SelectCardStateChange"/>
public sealed record SelectCardStateChange(bool IsFull, int Cards) : IEventContent
{
    public static EventID Event => EventID.SelectCardStateChange;
}
