using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>What both screens of the treasure have: the cove, the ways out, and things that leap from a box.</summary>
public abstract class TreasureScreen : AbstractPanel
{
    private const float PopSeconds = 1;
    private const float SmallPop = 0.85f;

    private static readonly Vector2 PopOffset = new(0, 23);

    [Bound] private readonly MyButton bg = null!, closeBtn = null!;
    [Bound("Templates/vfx_reward")] private readonly Node vfxReward = null!;

    protected int openPos { get; private set; }

    protected EndlessTreasureSystem Treasure => this.GetSystem<EndlessTreasureSystem>();

    public void ClickClose()
    {
        VibrateHelper.VibrateTest(1);
        CloseSelfPanel();
    }

    /// <summary>A copy of the thing leaps up in a light and fades.</summary>
    public void CreatPopRewardEffect(EndlessRewardItem rewardItem, bool small)
    {
        var effect = vfxReward.Copy(Node);
        effect.Position = rewardItem.Node.Position + PopOffset;
        var copy = rewardItem.Node.Copy(effect.Find("Carrier"));
        copy.Position = effect.Position;
        if (small) copy.Scale *= SmallPop;
        Flourish.Sparkle(effect);
        TweenHelper.Delay(PopSeconds, effect.Destroy, effect);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        openPos = ListHelper.TryGet(args, 0, 0);
        AudioHelper.PlaySoundByName("add_one_tip");
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(bg, ClickClose);
        OnClick(closeBtn, ClickClose);
    }
}
