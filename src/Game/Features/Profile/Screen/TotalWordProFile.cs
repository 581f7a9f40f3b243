using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>All words that a player has spelled, with a bar for each length.</summary>
public sealed class TotalWordProFile : MyBehaviour
{
    private const int ShortestWord = 2;
    private const float FirstBarSeconds = 0.6f;
    private const float NextBarSeconds = 0.15f;

    [Bound] private readonly MyText totalWordNum = null!;

    /// <param name="map">By word length: how many words.</param>
    public async Task Refresh(Dictionary<int, int> map)
    {
        var bars = Node.AllBelow<TotalWordItem>(includeInactive: true);
        var counts = bars.Select((_, i) => map.GetValueOrDefault(ShortestWord + i)).ToList();
        var most = map.Values.DefaultIfEmpty().Max();
        totalWordNum.Value = counts.Sum().ToString(CultureInfo.InvariantCulture);
        await Wait.Seconds(FirstBarSeconds, Node);
        for (var i = 0; i < bars.Count; i++)
        {
            bars[i].Init(most, counts[i]);
            await Wait.Seconds(NextBarSeconds, Node);
        }
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
