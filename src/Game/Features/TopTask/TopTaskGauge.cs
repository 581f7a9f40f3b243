using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The race at a glance, on the home screen and over the ladder: what counts, how far the stage is, its reward, the time left.</summary>
internal sealed class TopTaskGauge(Node node)
{
    private readonly ProgressBar bar = node.Find<ProgressBar>("Progress")!;
    private readonly MyText txtProgress = node.Find<MyText>("Progress/Label")!;
    private readonly MyText txtTime = node.Find<MyText>("transTime/Label")!;

    private Tween? timer;

    public TopTaskGoal Goal { get; } = new(node.Find("TaskReward")!);

    public void ShowProgress(int progress, int target)
    {
        bar.Value = (float)progress / target;
        txtProgress.Value = $"{Figures.Write(progress)}/{Figures.Write(target)}";
    }

    /// <summary>Counts down for as long as that node lives, seen or not: the countdown is what ends a race that has run out.</summary>
    public void StartCountdown(Node owner)
    {
        timer?.Kill();
        timer = TweenHelper.AddTimer(-1, 1, RefreshTime, owner, isImmeExecute: false);
        RefreshTime();
    }

    private void RefreshTime() => txtTime.Value = PlayerArchitecture.S.GetSystem<TopTaskSystem>().GetLeftTimeStr();
}
