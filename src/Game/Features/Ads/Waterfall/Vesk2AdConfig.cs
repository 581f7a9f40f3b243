namespace MainGame;

/// <summary>The units that have a price floor. A later one counts as the dearer, whatever its floor says.</summary>
public sealed class Vesk2AdConfig
{
    public List<Vesk2AdUnit>? interstitial { get; set; }

    public List<Vesk2AdUnit>? reward { get; set; }
}

public sealed class Vesk2AdUnit
{
    /// <summary>The floor, in US dollars for a thousand showings.</summary>
    public int revenue { get; set; }

    public string unit { get; set; } = "";
}
