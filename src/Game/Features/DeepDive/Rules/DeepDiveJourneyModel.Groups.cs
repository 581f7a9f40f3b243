using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>The group decides on prices and rewards. It rises for those who finish the path and sinks for those who buy nothing.</remarks>
public sealed partial class DeepDiveJourneyModel
{
    public const int LowestGroup = 1;

    private const int StartingPearls = 20;

    /// <summary>Begins the first journey of a player who has come far enough, once.</summary>
    public void InitializeGroup()
    {
        if (!IsUnlocked() || GetGroup() != 0) return;
        DiveReports.ReportStart();
        SetGroup(GetInitialGroup());
        SetStage(0);
        SetCurrentPeriodStartTime(GetServerTime());
        if (GetData().HasAwardedInitialPearls) return;
        SaveDataMgr.S.GetData<ItemData>().AddItem(ItemId.Pearl, StartingPearls, sendEvent: true, 1, ItemReason.None);
        GetData().SetHasAwardedInitialPearls(true);
    }

    /// <summary>It goes by the largest single purchase, not by their sum.</summary>
    public int GetInitialGroup()
    {
        var largest = SaveDataMgr.S.GetData<IAPSaveData>().chargeDatas.Select(charge => charge.price).DefaultIfEmpty().Max();
        return TableMgr.S.tableCfg.GetDataConfig<DDJInitialGroup>().data.Values.FirstOrDefault(row => row.total_purch switch
        {
            [var least] => largest >= least,
            [var least, var beyond] => largest >= least && largest < beyond,
            _ => false,
        })?.first_plan ?? LowestGroup;
    }

    public int GetGroup() => GetData().Group;

    public void SetGroup(int group)
    {
        GetData().SetGroup(group);
        ClearDeepDiveNodesCache();
    }

    /// <summary>When the player leaves his group; null for one that he never leaves.</summary>
    public DDJPurchasePriceClass? GetGroupTerms() => TableMgr.S.tableCfg.GetDataConfig<DDJPurchasePrice>().Get(GetGroup());

    public int FindNextGroup(int currentGroup) => currentGroup + 1;

    public int FindPreviousGroup(int currentGroup) => currentGroup - 1;

    public int GetConsecutiveCompletions() => GetData().ConsecutiveCompletions;

    public void SetConsecutiveCompletions(int count) => GetData().SetConsecutiveCompletions(count);

    public int GetConsecutiveNoPurchase() => GetData().ConsecutiveNoPurchase;

    public void SetConsecutiveNoPurchase(int count) => GetData().SetConsecutiveNoPurchase(count);

    /// <summary>Counts the week that has ended, and moves the player if it is time.</summary>
    public void ProcessGroupUpgradeDowngrade()
    {
        if (GetGroupTerms() is not { } terms) return;
        SetConsecutiveCompletions(HasCompletedThisPeriod() ? GetConsecutiveCompletions() + 1 : 0);
        if (Reaches(GetConsecutiveCompletions(), terms.upgrade_conditon))
        {
            SetGroup(FindNextGroup(GetGroup()));
            SetConsecutiveCompletions(0);
            SetConsecutiveNoPurchase(0);
            return;
        }
        SetConsecutiveNoPurchase(HasPurchasedThisPeriod() ? 0 : GetConsecutiveNoPurchase() + 1);
        if (!Reaches(GetConsecutiveNoPurchase(), terms.demote_condition) || GetGroup() <= LowestGroup) return;
        SetGroup(FindPreviousGroup(GetGroup()));
        SetConsecutiveNoPurchase(0);
    }

    /// <summary>A condition below 1 stands for never.</summary>
    private static bool Reaches(int weeks, int condition) => condition >= 1 && weeks >= condition;
}
