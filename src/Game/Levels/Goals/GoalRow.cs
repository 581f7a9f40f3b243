using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A bonus goal in words, with the coins that it is worth.</summary>
public sealed class GoalRow : MyBehaviour
{
    [Bound] private readonly Image bonusIcon = null!;
    [Bound] private readonly Node gotImg = null!;
    [Bound] private readonly MyText bonusTitle = null!;
    [Bound] private readonly Node rewardGo = null!;

    /// <param name="isReached">The player has reached this goal before.</param>
    public void Show(BonusGoal goal, bool isReached, int coins)
    {
        bonusIcon.SpriteName = goal.Icon;
        bonusTitle.Value = goal.Title;
        gotImg.Active = isReached;
        rewardGo.Find<MyText>("Amount")!.Value = Figures.Write(coins);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
