using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>All words that a player has spelled, with a bar for each length.</summary>
public sealed class TotalWordProFile : MyBehaviour
{
    private const int ShortestWord = 2, LongestWord = 9;
    private const float FirstBarSeconds = 0.6f;
    private const float NextBarSeconds = 0.15f;

    [Bound] private readonly MyText totalWordNum = null!;

    /// <summary>Lengths without a bar count too.</summary>
    public static int GetWordMaxCount(Dictionary<int, int> map) => map.Values.DefaultIfEmpty().Max();

    /// <summary>A count for each bar, the shortest words first.</summary>
    public static List<int> GetWordStatisticalList(Dictionary<int, int> map) =>
        [.. Enumerable.Range(ShortestWord, LongestWord - ShortestWord + 1).Select(length => map.GetValueOrDefault(length))];

    /// <param name="map">By word length: how many words.</param>
    public async Task Refresh(Dictionary<int, int> map)
    {
        var bars = Node.AllBelow<TotalWordItem>(includeInactive: true);
        var counts = GetWordStatisticalList(map);
        var most = GetWordMaxCount(map);
        totalWordNum.Value = Figures.Write(counts.Aggregate((sum, more) => Counts.Add(sum, more)));
        await Wait.Seconds(FirstBarSeconds, Node);
        for (var i = 0; i < bars.Count; i++)
        {
            bars[i].Init(most, counts[i]);
            await Wait.Seconds(NextBarSeconds, Node);
        }
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
