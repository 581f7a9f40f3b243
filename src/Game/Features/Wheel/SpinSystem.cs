using Cardwise.Host;

namespace MainGame;

/// <summary>Draws what the lucky wheel gives.</summary>
public sealed class SpinSystem(Random random) : ISystem
{
    /// <summary>New players win coins only, since they do not know the boosters yet.</summary>
    private const int LastCoinLevel = 20;

    public SpinSystem() : this(Engine.Current.Random)
    {
    }

    private static SpinData Data => SaveDataMgr.S.GetData<SpinData>();

    /// <summary>The prize at the pointer, where the wheel stopped last.</summary>
    public int Shown { get; private set; } = 1;

    /// <summary>The id of the drawn prize; -1 when there is none to draw.</summary>
    public int Spin()
    {
        var prizes = this.GetModel<SpinModel>().GetSpinConfigs();
        if (SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() <= LastCoinLevel)
            foreach (var booster in prizes.Where(prize => prize.itemid != ItemId.Coin)) booster.chance = booster.addChance = 0;
        var rest = random.Next(prizes.Sum(GetWeight));
        foreach (var prize in prizes)
            if ((rest -= GetWeight(prize)) < 0) return Shown = prize.id;
        return -1;
    }

    /// <summary>Subscribers have one more turn a day, right after the free one.</summary>
    public bool HasSubscribe() =>
        !Data.HasFree() && Data.GetTodayCount() - SpinData.MAX_FREE_SPIN_COUNT < this.GetSystem<SubscribeSystem>().GetDailySpinTimes();

    /// <summary>What the wheel gave to a player who left before it stood still.</summary>
    public List<(int Item, int Count)> TakeUntold()
    {
        var prize = this.GetModel<SpinModel>().GetSpinItem(Data.untoldPrize);
        if (prize == null) return [];
        Data.SetUntoldPrize(0);
        return [(prize.itemid, prize.num)];
    }

    private static int GetWeight(SpinModel.SpinConfigClone prize) => Data.UseAddChance() ? prize.addChance : prize.chance;
}
