using ZendaFramework;

namespace MainGame;

/// <remarks>From an egg's countdown to its claim.</remarks>
public sealed partial class EasterBasketSystem
{
    /// <summary>The length of an egg's countdown.</summary>
    public const int sec = 300;

    // An egg's states as reports name them.
    private const int Ready = 0, Claimed = 1, Started = 2;

    /// <summary>A countdown that is longer was begun on a clock that has been put back since.</summary>
    private static readonly TimeSpan LongestCountdown = TimeSpan.FromMinutes(10);

    /// <summary>Starts the countdown of the egg whose turn it is. False when it has begun already, or the pack is not paid for.</summary>
    public bool TryOpenNextEgg()
    {
        if (!IsPackBought || FindNextEgg() is not { } egg || Data.BonusCanReceive(Data.groupIndex, egg).HasTime) return false;
        StartCountdown(egg);
        Report(Started, egg);
        return true;
    }

    public void TryFixEndTime()
    {
        for (var egg = 0; egg < GetEggs(); egg++)
            if (Data.GetBonusTime(Data.groupIndex, egg) - GetServerTime() > LongestCountdown) StartCountdown(egg);
    }

    /// <summary>Every yes is reported.</summary>
    public bool HasEggCanRecive()
    {
        if (FindNextEgg() is not { } egg || !Data.BonusCanReceive(Data.groupIndex, egg).CanClaim) return false;
        Report(Ready, egg);
        return true;
    }

    /// <summary>Gives what a ready egg holds, and with a round's last egg puts the next pack on offer. Null when the egg is not ready.</summary>
    public List<(int, int)>? TryClaim(int round, int egg) => Data.BonusCanReceive(round, egg).CanClaim ? Give(round, egg) : null;

    protected override List<(int Item, int Count)> ClaimRest()
    {
        var rewards = new List<(int, int)>();
        while (IsPackBought && FindNextEgg() is { } egg && Give(Data.groupIndex, egg) is { } found) rewards.AddRange(found);
        return rewards;
    }

    private List<(int, int)>? Give(int round, int egg)
    {
        if (Data.GetBonusRewardMap(round, egg) is not { } rewards) return null;
        this.GetModel<ItemModel>().AddItems(rewards, ItemReason.Gift);
        Data.RecivedBonus(round, egg);
        Report(Claimed, egg);
        if (Data.IsLastEgg(round, egg) && round < iapMaxIndex) Data.SetGroupIndex(round + 1);
        return rewards;
    }

    private int? FindNextEgg()
    {
        for (var egg = 0; egg < GetEggs(); egg++)
            if (!Data.GetRecivedBonus(Data.groupIndex, egg)) return egg;
        return null;
    }

    private void StartCountdown(int egg)
    {
        Data.SetBonusTime(Data.groupIndex, egg, GetServerTime().AddSeconds(sec));
        new EasterBasketEggEndTimeOpen(Data.groupIndex, egg).Send();
    }

    private void Report(int state, int egg) => EventReportMgr.S.ReportEventByConfig(
        GameReportEvents.easter_egg_state, new() { ["pack_id"] = GetPackId(), ["state"] = state, ["group"] = Data.groupIndex, ["order"] = egg });
}
