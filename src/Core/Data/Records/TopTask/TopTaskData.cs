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

    /// <summary>The last stage of this race whose rewards the player has. A save without it owes nothing.</summary>
    public int? LastPaidStage { get; set; }

    public int Group { get; set; }

    /// <summary>When this race gives way to one of the other kind, by the race's clock.</summary>
    public DateTime EndTime { get; set; }

    /// <summary>The stage at the end of the last race.</summary>
    public int LastProgressActivityNode { get; set; }

    /// <summary>The highest stage at the end of a race.</summary>
    public int MaxProgressActivityNode { get; set; }

    public void AddCollections(int points, float multiple)
    {
        var before = Collections;
        Collections = Changed(Counts.Add(Collections, (int)(points * multiple)));
        new TopTaskCollectionsChange(before, Collections, multiple).Send();
    }

    public void SetStartData(int mode, int stage, int group, int collections)
    {
        Collections = collections;
        Mode = mode;
        Stage = stage;
        LastPaidStage = stage - 1;
        Group = Changed(group);
    }

    public void SetStage(int stage)
    {
        LastPaidStage ??= Math.Max(0, Stage - 1);
        Stage = Changed(stage);
    }

    public void SetLastPaidStage(int stage) => LastPaidStage = Changed(stage);

    public void SetEndTime(DateTime time)
    {
        if (EndTime != time) EndTime = Changed(time);
    }

    public void SetGroup(int group) => Group = Changed(group);

    public void SetMode(int mode) => Mode = Changed(mode);

    public void SetLastProgressActivityNode(int stage) => LastProgressActivityNode = Changed(stage);

    public void SetMaxProgressActivityNode(int stage) =>
        MaxProgressActivityNode = Changed(Math.Max(MaxProgressActivityNode, stage));
}
