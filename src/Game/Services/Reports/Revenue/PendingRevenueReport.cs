namespace MainGame;

/// <summary>Ten cents that the attribution service has not confirmed yet. The members' names are those in the preferences.</summary>
public sealed class PendingRevenueReport
{
    public int reportId { get; set; }

    /// <summary>Unix seconds.</summary>
    public long timestamp { get; set; }

    /// <summary>Sent and not answered.</summary>
    public bool isProcessing { get; set; }
}
