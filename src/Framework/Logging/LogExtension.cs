/*
 * Edits and tests flag masks.
 */
namespace ZendaFramework;

public static class LogExtension
{
    /// <summary>
    /// Changes the caller's own variable through ref and also returns the new value.
    /// </summary>
    public static Log.LogFlag AddFlag(ref this Log.LogFlag mask, params ReadOnlySpan<Log.LogFlag> flags)
    {
        foreach (var flag in flags) mask |= flag;
        return mask;
    }

    /// <summary>
    /// Removing Warning from 7 leaves 5.
    /// </summary>
    public static Log.LogFlag RemoveFlag(ref this Log.LogFlag mask, Log.LogFlag flag) => mask &= ~flag;

    /// <summary>
    /// True when any bit is shared, not only when all are.
    /// </summary>
    public static bool IsHasFlag(this Log.LogFlag mask, Log.LogFlag flag) => (mask & flag) != 0;
}
