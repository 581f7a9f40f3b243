/*
 * Queues thirty actions from several threads and expects each to run once in the next frame,
 * though 0, 10 and 20 throw.
 */
namespace ZendaFramework.Tests;

public class ThreadMgrTests : EngineTest
{
    [Fact]
    public void Work_of_other_threads_runs_once_in_the_next_frame_whatever_fails()
    {
        var main = Environment.CurrentManagedThreadId;
        var ran = new List<int>();
        var mgr = ThreadMgr.S;
        Parallel.For(0, 30, number => mgr.RunOnMainThread(() =>
        {
            Assert.Equal(main, Environment.CurrentManagedThreadId);
            ran.Add(number);
            // Queued while the queue is being worked off, so it waits for the second frame.
            if (number == 7) mgr.RunOnMainThread(() => ran.Add(100));
            if (number % 10 == 0) throw new InvalidOperationException("broken action");
        }));

        Frames(1);
        Assert.Equal(Enumerable.Range(0, 30), ran.Order());
        Frames(1);
        Assert.Equal(100, ran[^1]);
        Assert.Equal(31, ran.Count);
    }
}
