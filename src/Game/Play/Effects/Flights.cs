using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.RewardFly"/>
public sealed record RewardFly(List<(int Item, int Count)> Items, Vector2 From = default) : IEventContent;

/// <inheritdoc cref="EventID.NumFly"/>
public sealed record NumFly(Vector2 From, string Text) : IEventContent;

/// <inheritdoc cref="EventID.StarFly"/>
public sealed record StarFly(int Count) : IEventContent;

/// <inheritdoc cref="EventID.CameraFly"/>
public sealed record CameraFly(int Count) : IEventContent;

/// <inheritdoc cref="EventID.WordFly"/>
public sealed record WordFly(int Count, Vector2 To) : IEventContent;

/// <inheritdoc cref="EventID.CardKeyFly"/>
public sealed record CardKeyFly(int Pair, Vector2 From, Vector2 To, Action Open) : IEventContent;

/// <inheritdoc cref="EventID.WordsOfEncouragement"/>
public sealed record WordsOfEncouragement(ComboEffect.ComboType Kind, int Index, string? Word = null) : IEventContent;

/// <inheritdoc cref="EventID.BonusGoalComplete"/>
public sealed record BonusGoalComplete(Vector2 Medal) : IEventContent;

/// <inheritdoc cref="EventID.ScoutGiftAnim"/>
public sealed record ScoutGiftAnim(int Grade, Vector2 From, Action Done) : IEventContent;

/// <inheritdoc cref="EventID.PlayTrailAsync"/>
public sealed record PlayTrailAsync(Vector2 From, Vector2 To, Action? Done = null) : IEventContent;
