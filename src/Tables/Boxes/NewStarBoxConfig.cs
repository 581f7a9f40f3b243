namespace TableDataConfig;

/// <param name="boxId">The box in <see cref="BoxConfig"/> that opens.</param>
/// <param name="star">How many stars each box of the row takes.</param>
/// <param name="reviewNum">How many boxes the row stands for.</param>
/// <param name="icon">Shown by nothing.</param>
/// <param name="extra_reward">Item id and count, granted as well while the deep-dive journey runs.</param>
public sealed record NewStarBoxConfigClass(int id, int boxId, int star, int reviewNum, string icon, int[] extra_reward);

/// <summary>The boxes that stars open, one after the other.</summary>
public sealed class NewStarBoxConfig : ConfigTable<int, NewStarBoxConfigClass>;
