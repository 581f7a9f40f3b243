using ZendaFramework;

namespace MainGame;

/// <summary>A completed purchase.</summary>
public sealed class ChargeData
{
    public ChargeData()
    {
    }

    /// <summary>One that was completed just now.</summary>
    public ChargeData(int id, float price, string? transactionID, string? receipt) =>
        (this.id, this.price, this.transactionID, this.receipt, time) = (id, price, transactionID, receipt, DateHelper.GetNow());

    /// <summary>In US dollars.</summary>
    public float price { get; set; }

    /// <summary>The entry of the shop.</summary>
    public int id { get; set; }

    public DateTime time { get; set; }

    public string? transactionID { get; set; }

    public string? receipt { get; set; }
}
