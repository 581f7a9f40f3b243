namespace Cardwise.Host;

public static class TaskExtensions
{
    /// <summary>Lets a task run that nobody awaits: its failure is logged, its cancellation is silent.</summary>
    public static void Forget(this Task task) => _ = Watch(task);

    // Not "async void": whoever counts those, as test runners do, would wait for tasks that are meant to outlive them.
    private static async Task Watch(Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
            // Its owner is gone, and with it the reason to go on.
        }
        catch (Exception exception)
        {
            HostLog.Error("background task", exception);
        }
    }
}
