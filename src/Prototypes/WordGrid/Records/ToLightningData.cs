namespace Model.Tessel;

/// <summary>A stretch from one index to another.</summary>
public sealed class ToLightningData
{
    public int startIndex;
    public int endIndex;
}
