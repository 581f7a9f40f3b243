using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.ItemNumChange"/>
public sealed record ItemNumChange(int Item, int Before, int Now, float Multiple = 1, int? Reason = null) : IEventContent;

/// <inheritdoc cref="EventID.ItemNumChangeEffect"/>
public sealed record ItemNumChangeEffect(int Item, float Seconds = 0) : IEventContent;

/// <inheritdoc cref="EventID.ItemFly"/>
public sealed record ItemFly(int Item, int Count, Vector2 From) : IEventContent;
