using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>When to ask the player what the game is worth.</summary>
public sealed partial class GameData
{
    private const int MostRatePrompts = 2;

    /// <summary>The player has rated and is not asked again.</summary>
    public bool isShowRate { get; set; }

    public DateTime nextCanShowRateTime { get; set; }

    public int rateCount { get; set; }

    /// <summary>Allows the second prompt, for this run of the program.</summary>
    [JsonIgnore]
    public bool nextCanShowRate { get; set; }

    public bool CanShowRate() =>
        !isShowRate && rateCount < MostRatePrompts && DateHelper.GetNow() >= nextCanShowRateTime
        && (rateCount == 0 || nextCanShowRate);

    public void AddRateCount() => rateCount = Changed(Counts.Add(rateCount, 1));

    public void SetShowRate(bool hasRated) => isShowRate = Changed(hasRated);

    public void SetNextCanShowRateTime(DateTime time) => nextCanShowRateTime = Changed(time);

    public void ResetRateData() => (rateCount, isShowRate, nextCanShowRateTime) = Changed((0, false, DateTime.MinValue));
}
