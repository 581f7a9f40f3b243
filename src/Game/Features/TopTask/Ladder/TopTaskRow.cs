using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>One stage on the ladder: done, being played, or still ahead.</summary>
public abstract class TopTaskRow : MyBehaviour
{
    [Bound] private readonly Node transReward = null!, transComplete = null!, transCompleteBg = null!, transLock = null!, chestShine = null!;
    [Bound] private readonly Node transLevelPre = null!, transLevelCur = null!, transLevelNext = null!;
    [Bound] private readonly MyButton btnContent = null!;

    private TopTaskGoal? goal;

    protected TopTaskRewardConfigClass Row { get; private set; } = null!;

    protected bool IsDone { get; private set; }

    protected bool IsCurrent { get; private set; }

    protected bool IsLast => Row.stage == this.GetModel<TopTaskModel>().GetRwardCount();

    /// <summary>What a bubble points at.</summary>
    protected Node Chest => goal!.Chest;

    public void Refresh(int curStage, TopTaskRewardConfigClass rewardConfig)
    {
        goal ??= Bind();
        (Row, IsDone, IsCurrent) = (rewardConfig, rewardConfig.stage < curStage, rewardConfig.stage == curStage);
        transComplete.Active = transCompleteBg.Active = transLevelPre.Active = IsDone;
        transLevelCur.Active = IsCurrent;
        transLock.Active = transLevelNext.Active = !IsDone && !IsCurrent;
        var marker = IsDone ? transLevelPre : IsCurrent ? transLevelCur : transLevelNext;
        marker.Find<MyText>("txtLevel")!.Value = $"{Row.stage}";
        transReward.Active = !IsDone;
        chestShine.Active = Row.HasChest();
        goal.Show(Row);
        RefreshGround();
    }

    /// <param name="closes">Off: the bubble stays until whoever asked for it closes it.</param>
    public void ShowRewardTip(bool closes) => goal!.ShowRewardTip(closes: closes);

    /// <summary>The row's ground and its piece of the rail.</summary>
    protected abstract void RefreshGround();

    /// <summary>A row without a chest is tapped.</summary>
    protected abstract void Explain();

    private TopTaskGoal Bind()
    {
        PageBinding.Bind(this);
        btnContent.Clicked += OnBtnContentClick;
        return new TopTaskGoal(transReward);
    }

    private void OnBtnContentClick()
    {
        if (!Row.HasChest())
        {
            Explain();
            return;
        }
        AudioHelper.PlaySound(1);
        ShowRewardTip(closes: true);
    }
}
