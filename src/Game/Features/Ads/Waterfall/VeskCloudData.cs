namespace MainGame;

/// <summary>The rhythms of the waterfall, in seconds.</summary>
public sealed class VeskCloudData
{
    private const int UsualTimeOut = 30;

    public float rate { get; set; } = 0.9f;

    public int layer { get; set; } = 3;

    public int intAndRewRefreshTime { get; set; } = 300;

    public int bannerRefreshTime { get; set; } = 20;

    public List<TimeOutData> timeoutData { get; } = [];

    public List<TenAdData> tenAdDatas { get; } =
        [new(1, 1), new(2, 0.8f), new(3, 0.8f), new(4, 0.9f), new(5, 0.9f), new(6, 0.9f), new(7, 0.95f), new(8, 0.95f), new(9, 0.95f), new(10, 0.95f)];

    /// <summary>How long a unit may take to answer before the next one is asked.</summary>
    public int GetTimeOut(string countryCode, AdType adType) =>
        timeoutData.Find(entry => entry.country == countryCode && entry.ad_format == adType.ToString())?.timeout ?? UsualTimeOut;
}

public sealed record TimeOutData(string country, string ad_format, int timeout);

public sealed record TenAdData(int id, float rate);
