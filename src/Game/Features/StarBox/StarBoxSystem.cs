using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The star boxes: a ladder on which every box costs the stars won since the one before. Stars are never spent; how far they
/// reach follows from the boxes that were opened.
/// </summary>
public sealed class StarBoxSystem : ISystem
{
    private const int FirstTier = -1;
    private const int FirstBox = 1001;

    private readonly List<StarBoxBaseConfig> ladder = [new(FirstTier, FirstBox, FirstCost, 1, "", [])];

    private StarBoxData data = null!;
    private ItemModel items = null!;

    private static int FirstCost => Switches.IsNewGuide ? 30 : 9;

    public void OnInit()
    {
        data = SaveDataMgr.S.GetData<StarBoxData>();
        items = this.GetModel<ItemModel>();
        foreach (var row in TableMgr.S.tableCfg.GetDataConfig<NewStarBoxConfig>().data.Values)
            ladder.Add(new(row.id, row.boxId, row.star, row.reviewNum, row.icon, row.extra_reward));
        // A ladder that became dearer must not leave the player with less than nothing.
        if (GetProgress().Current is < 0 and var missing) items.AddStar(-missing);
    }

    public IReadOnlyList<StarBoxBaseConfig> GetStarBoxConfigs() => ladder;

    /// <summary>The stars collected towards the next box, and those that it costs.</summary>
    public (int Current, int Need) GetProgress()
    {
        var (tier, spent) = FindNext();
        return (items.GetStarNum() - spent, tier.star);
    }

    /// <summary>The tier of the next box, and whether the stars reach it.</summary>
    public (StarBoxBaseConfig Tier, bool IsFull) CanReward()
    {
        var (tier, spent) = FindNext();
        return (tier, items.GetStarNum() >= (long)spent + tier.star);
    }

    /// <summary>The box is full and has something for the player. Stars count for all word languages, the level for one.</summary>
    public bool CanOpen() => CanReward() is (var tier, true) && BoxSystem.HasDraw(tier.boxId);

    /// <summary>The next box's tier and the stars that all boxes before it have cost. The last tier never ends.</summary>
    private (StarBoxBaseConfig Tier, int Spent) FindNext()
    {
        var opened = data.GetBoxReviewCount();
        var (place, spent) = (0, 0);
        for (; opened >= ladder[place].reviewNum && place < ladder.Count - 1; place++)
        {
            opened -= ladder[place].reviewNum;
            spent += ladder[place].reviewNum * ladder[place].star;
        }
        return (ladder[place], Counts.Add(spent, (long)opened * ladder[place].star));
    }
}
