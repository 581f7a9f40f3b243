namespace MainGame;

/// <summary>The word missions of the day and the week.</summary>
public sealed class DailyTaskModel : IModel;
