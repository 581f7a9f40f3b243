using System.Runtime.ExceptionServices;

namespace ZendaFramework;

/// <summary>For the end of things: what stays up because something else failed gets in the way of whatever begins next.</summary>
public static class Steps
{
    /// <summary>Takes every step, whatever another one throws. The first failure is thrown afterwards.</summary>
    public static void TakeAll(params IEnumerable<Action> steps)
    {
        ExceptionDispatchInfo? first = null;
        foreach (var step in steps)
        {
            try
            {
                step();
            }
            catch (Exception exception)
            {
                first ??= ExceptionDispatchInfo.Capture(exception);
            }
        }
        first?.Throw();
    }
}
