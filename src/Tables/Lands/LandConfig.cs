namespace TableDataConfig;

/// <param name="levels">The first and the last level, as in "1-10".</param>
/// <param name="title">The text key of the name.</param>
/// <param name="turtle">The text key of what is said on arrival.</param>
/// <param name="bg">The name of the background picture.</param>
/// <param name="boxId">The box in <see cref="BoxConfig"/> for a land whose levels are all complete.</param>
public sealed record LandConfigClass(int id, string levels, string title, string turtle, string icon, string bg, int boxId);

/// <summary>The lands that the levels lead through.</summary>
public sealed class LandConfig : ConfigTable<int, LandConfigClass>;
