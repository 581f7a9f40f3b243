namespace MainGame;

/// <summary>A completed purchase.</summary>
public sealed class ChargeData
{
    /// <summary>In US dollars.</summary>
    public float price { get; set; }

    /// <summary>The entry of the shop.</summary>
    public int id { get; set; }

    public DateTime time { get; set; }

    public string? transactionID { get; set; }

    public string? receipt { get; set; }
}
