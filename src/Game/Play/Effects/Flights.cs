using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <inheritdoc cref="EventID.RewardFly"/>
public sealed record RewardFly(List<(int Item, int Count)> Items, Vector2 From = default) : IEventContent
{
    public static EventID Event => EventID.RewardFly;
}

/// <inheritdoc cref="EventID.NumFly"/>
public sealed record NumFly(Vector2 From, string Text) : IEventContent
{
    public static EventID Event => EventID.NumFly;
}

/// <inheritdoc cref="EventID.StarFly"/>
public sealed record StarFly(int Count) : IEventContent
{
    public static EventID Event => EventID.StarFly;
}

/// <inheritdoc cref="EventID.CameraFly"/>
public sealed record CameraFly(int Count) : IEventContent
{
    public static EventID Event => EventID.CameraFly;
}

/// <inheritdoc cref="EventID.WordFly"/>
public sealed record WordFly(int Count, Vector2 To) : IEventContent
{
    public static EventID Event => EventID.WordFly;
}

/// <inheritdoc cref="EventID.CardKeyFly"/>
public sealed record CardKeyFly(int Pair, Vector2 From, Vector2 To, Action Open) : IEventContent
{
    public static EventID Event => EventID.CardKeyFly;
}

/// <inheritdoc cref="EventID.WordsOfEncouragement"/>
public sealed record WordsOfEncouragement(ComboEffect.ComboType Kind, int Index, string? Word = null) : IEventContent
{
    public static EventID Event => EventID.WordsOfEncouragement;
}

/// <inheritdoc cref="EventID.BonusGoalComplete"/>
public sealed record BonusGoalComplete(Vector2 Medal) : IEventContent
{
    public static EventID Event => EventID.BonusGoalComplete;
}

/// <inheritdoc cref="EventID.ScoutGiftAnim"/>
public sealed record ScoutGiftAnim(int Grade, Vector2 From, Action Done) : IEventContent
{
    public static EventID Event => EventID.ScoutGiftAnim;
}

/// <inheritdoc cref="EventID.PlayTrailAsync"/>
public sealed record PlayTrailAsync(Vector2 From, Vector2 To, Action? Done = null) : IEventContent
{
    public static EventID Event => EventID.PlayTrailAsync;
}
