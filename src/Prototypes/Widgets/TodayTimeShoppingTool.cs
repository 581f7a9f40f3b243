namespace MainGame;

/// <summary>Marks a time label of the shop that follows no clock: it keeps the words of its layout.</summary>
public sealed class TodayTimeShoppingTool : MyBehaviour;
