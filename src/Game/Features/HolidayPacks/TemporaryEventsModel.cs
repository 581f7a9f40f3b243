namespace MainGame;

/// <summary>The packs of the holidays, which are not on offer yet.</summary>
public sealed class TemporaryEventsModel : IModel
{
    private const string Over = "00:00:00";

    public bool IsCanShowOnceDayBudle() => false;

    public string GetOnceDayRemainTimeStr() => Over;

    public bool IsCanShowStPatricksDayBudle() => false;

    public string GetStPatricksDayLeftTimeStr() => Over;
}
