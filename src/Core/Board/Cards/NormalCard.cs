namespace MainGame;

/// <summary>A letter and nothing else.</summary>
public sealed class NormalCard(CardData data, VantleGrid grid) : BaseCard(data, grid);
