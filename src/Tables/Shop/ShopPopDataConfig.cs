namespace TableDataConfig;

/// <param name="id">Each stands for one offer screen.</param>
/// <param name="packid">Read by nothing.</param>
/// <param name="rank">The lower, the sooner it is offered.</param>
/// <param name="pop_location">0 anywhere, 1 not while a level is played, 2 only then.</param>
public sealed record ShopPopDataConfigClass(int id, int packid, int rank, int pop_location);

/// <summary>The offers that the shop may open by itself.</summary>
public sealed class ShopPopDataConfig : ConfigTable<int, ShopPopDataConfigClass>;
