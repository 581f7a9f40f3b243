using Cardwise.Host;

namespace MainGame;

/// <summary>One reward of a stage, on the <see cref="Prize"/> beside it. A count below one is not written.</summary>
public sealed class TaskRewardProps : Component
{
    public void SetReward(int propId, int count)
    {
        var prize = Get<Prize>()!;
        prize.Show(propId, count);
        prize.Amount!.Node.Active = count >= 1;
    }
}
