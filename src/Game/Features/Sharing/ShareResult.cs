/*
 * Names how a share ended; 1 and 2 are swapped in NativeShareResult, so convert instead of
 * casting.
 */
namespace MainGame;

public enum ShareResult
{
    Success = 0,
    Cancelled = 1,
    Failed = 2,
}
