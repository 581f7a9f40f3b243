namespace MainGame;

/// <summary>One tier of the star boxes.</summary>
/// <param name="star">The stars that one box costs.</param>
/// <param name="reviewNum">How many boxes the tier holds.</param>
/// <param name="extra_reward">An item and its count that come with each box while the deep-dive journey runs; empty for none.</param>
public sealed record StarBoxBaseConfig(int id, int boxId, int star, int reviewNum, string icon, int[] extra_reward);
