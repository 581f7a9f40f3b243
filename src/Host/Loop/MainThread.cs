using System.Collections.Concurrent;

namespace Cardwise.Host;

/// <summary>
/// Brings work of other threads back into the frame loop. While it is the current context, an awaited task that was
/// finished by another thread resumes at the start of the next frame, and one finished by the loop resumes at once.
/// </summary>
internal sealed class MainThread : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> calls = new();

    public override void Post(SendOrPostCallback call, object? state) => calls.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state) => call(state);

    public override SynchronizationContext CreateCopy() => this;

    public void RunQueued()
    {
        for (var left = calls.Count; left > 0 && calls.TryDequeue(out var queued); left--)
        {
            try
            {
                queued.Call(queued.State);
            }
            catch (Exception exception)
            {
                HostLog.Error("queued call", exception);
            }
        }
    }
}
