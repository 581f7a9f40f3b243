namespace MainGame;

/// <summary>A saved extra pile. The names are those of the save file.</summary>
public sealed class ExtraSaveData
{
    /// <summary>The face-down stock, bottom card first.</summary>
    public List<ExtraCardSaveData> leftCardData { get; set; } = [];

    /// <summary>The face-up waste, bottom card first.</summary>
    public List<ExtraCardSaveData> rightCardData { get; set; } = [];

    /// <summary>What is left of the level's fixed letters.</summary>
    public List<string> extraValues { get; set; } = [];

    public int cancelCount { get; set; }
    public int addCount { get; set; }

    /// <summary>The fixed letters less the cards turned over. No rule reads it.</summary>
    public int leftFixedCount { get; set; }

    /// <summary>Carried in the file, read by nothing.</summary>
    public int RegulationCunt { get; set; }

    public int showCardTime { get; set; }
    public int maxShowCardTime { get; set; }
}
