namespace MainGame;

/// <summary>How a share ended, in the numbers of the side that received it.</summary>
public enum NativeShareResult
{
    Success = 0,
    Failed = 1,
    Cancelled = 2,
}
