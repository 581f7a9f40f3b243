using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The number of cards still to clear, and the mark that shows when none is left.</summary>
public sealed class RemainView : MyBehaviour
{
    private const int Success = 31;

    [Bound] private readonly Node remain = null!;
    [Bound] private readonly Node remainIcon = null!;
    [Bound] private readonly MyText remainTxt = null!;
    [Bound] private readonly Node remainFinish = null!;

    private int left;

    public Node Remain => remain;

    /// <summary>Where cards fly that have left the game.</summary>
    public Node RemainIcon => remainIcon;

    public void RefreshRemain(int count)
    {
        remainTxt.Node.KillTweens();
        remainTxt.Node.Scale = new(1);
        left = count;
        ShowCount(count);
    }

    /// <summary>One card less: the number jumps. The last cards of a long word arrive after those of a short one that followed it, and change nothing.</summary>
    public void CountDown(int count)
    {
        if (count >= left) return;
        left = count;
        remainTxt.Node.KillTweens();
        remainTxt.Node.ScaleTo(1.7f, 0.05f).OnComplete(() => ShowCount(count));
        remainTxt.Node.ScaleTo(1, 0.05f).SetDelay(0.05f);
    }

    public void SetRemainFinish(bool finish)
    {
        remain.Active = !finish;
        remainFinish.Active = finish;
        if (!finish) return;
        AudioHelper.PlaySound(Success);
        VibrateHelper.VibrateTest(1);
        remainFinish.Scale = new(0.3f);
        remainFinish.ScaleTo(1, 0.35f).SetEase(Ease.OutBack);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private void ShowCount(int count) => remainTxt.Value = Figures.Write(count);
}
