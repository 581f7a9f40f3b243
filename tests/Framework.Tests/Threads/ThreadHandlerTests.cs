/*
 * Checks that a task on a worker thread hands its result to the main thread, and how the main
 * handler ends. Results and actions are taken up only while frames run, so the tests look before
 * and after them.
 */
namespace ZendaFramework.Tests;

public sealed class ThreadHandlerTests : EngineTest
{
    [Fact]
    public void A_task_works_beside_the_game_until_it_is_done_and_its_result_comes_back_once()
    {
        using var main = new MainThreadHandler();
        var worker = new ThreadHandler("worker");
        var task = new ThreePasses(main);

        worker.PostTask(task);
        Assert.True(task.Sent.Wait(TimeSpan.FromSeconds(30)));
        worker.Stop();
        // The result has been sent, but no frame has run since.
        Assert.Empty(task.HandledOn);
        Frames(3);

        // A single entry with this thread's number: handled once, and not on the worker.
        Assert.Equal([Environment.CurrentManagedThreadId], task.HandledOn);
    }

    [Fact]
    public void The_main_thread_works_on_after_a_stop_until_its_handler_is_disposed()
    {
        var done = new List<string>();
        var main = new MainThreadHandler();
        main.Stop();
        main.PostAction(() => done.Add("stopped"));
        Frames(1);
        Assert.DoesNotContain("app main thread dispose", Logged);

        main.Dispose();
        main.PostAction(() => done.Add("disposed"));
        Frames(1);
        Assert.Equal(["stopped"], done);
        Assert.Contains("app main thread dispose", Logged);
    }

    private sealed class ThreePasses(IThreadHandler source) : CalculateResultTask(source)
    {
        private int passes;

        public ManualResetEventSlim Sent { get; } = new();

        public List<int> HandledOn { get; } = [];

        public override bool Execute()
        {
            // False asks for another pass, so the result is sent in the third.
            if (++passes < 3) return false;
            SendResult();
            Sent.Set();
            return true;
        }

        public override void ProcessResult() => HandledOn.Add(Environment.CurrentManagedThreadId);
    }
}
