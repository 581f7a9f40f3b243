using ZendaFramework;

namespace MainGame;

/// <summary>The bundles that the player has put together.</summary>
public sealed class ShoppingCartData : IDataClass
{
    /// <summary>The group of offers to pick from.</summary>
    public int gourp { get; set; } = 1;

    public DateTime lastBoughtTime { get; set; }

    /// <summary>How many things were in each bundle bought.</summary>
    public List<int> buyIndexCount { get; set; } = [];

    /// <summary>The same by group.</summary>
    public Dictionary<int, List<int>> gourpBuyCount { get; set; } = [];

    /// <summary>From where the cart was last opened, for reports.</summary>
    public int location { get; set; }

    public void SetGroup(int group) => gourp = Changed(group);

    public void SetLocation(int position) => location = Changed(position);

    public void SetLastBuyedTime(DateTime time) => lastBoughtTime = Changed(time);

    public void AddBuyIndexCount(int count) => buyIndexCount.Add(Changed(count));

    public void AddBuyIndexCountByGroup(int group, int count)
    {
        if (!gourpBuyCount.TryGetValue(group, out var counts)) gourpBuyCount[group] = counts = [];
        counts.Add(Changed(count));
    }

    public List<int> GetBuyIndexCountByGroup(int group) => gourpBuyCount.GetValueOrDefault(group) ?? [];

    /// <summary>One bundle a day.</summary>
    public bool CanBuy() => GetDay(lastBoughtTime) != GetDay(GameClock.S.ShoppingCartTime);

    /// <summary>Whole days since the beginning of 1970.</summary>
    public static int GetDay(DateTime time) => (time - DateTime.UnixEpoch).Days;
}
