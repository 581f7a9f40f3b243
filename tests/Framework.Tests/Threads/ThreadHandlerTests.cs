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
        Assert.Empty(task.HandledOn);
        Frames(3);

        Assert.Equal([Environment.CurrentManagedThreadId], task.HandledOn);
    }

    private sealed class ThreePasses(IThreadHandler source) : CalculateResultTask(source)
    {
        private int passes;

        public ManualResetEventSlim Sent { get; } = new();

        public List<int> HandledOn { get; } = [];

        public override bool Execute()
        {
            if (++passes < 3) return false;
            SendResult();
            Sent.Set();
            return true;
        }

        public override void ProcessResult() => HandledOn.Add(Environment.CurrentManagedThreadId);
    }
}
