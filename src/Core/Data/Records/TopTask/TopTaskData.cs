using ZendaFramework;

namespace MainGame;

/// <summary>The top-task race.</summary>
public sealed class TopTaskData : IDataClass
{
    /// <summary>What was collected in this race: points or cards, by its mode.</summary>
    public int Collections { get; set; }

    /// <summary>0 before the first race, 1 for points, 2 for cleared cards.</summary>
    public int Mode { get; set; }

    public int Stage { get; set; }

    public int Group { get; set; }

    /// <summary>The stage at the end of the last race.</summary>
    public int LastProgressActivityNode { get; set; }

    /// <summary>The highest stage at the end of a race.</summary>
    public int MaxProgressActivityNode { get; set; }

    public void AddCollections(int points, float multiple)
    {
        var before = Collections;
        Collections += Changed((int)(points * multiple));
        EnumEventSystem.S.Send(EventID.TopTaskCollectionsChange, before, Collections, multiple);
    }

    public void SetStartData(int mode, int stage, int group, int collections)
    {
        Collections = collections;
        Mode = mode;
        Stage = stage;
        Group = Changed(group);
    }

    public void SetStage(int stage) => Stage = Changed(stage);

    public void SetLastProgressActivityNode(int stage) => LastProgressActivityNode = Changed(stage);

    public void SetMaxProgressActivityNode(int stage) =>
        MaxProgressActivityNode = Changed(Math.Max(MaxProgressActivityNode, stage));
}
