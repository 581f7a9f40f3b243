/*
 * Takes a goal through its stages as the caller asks: Show leaves it open, Reveal stamps the mark
 * and RevealReward brings in the coins. ShowResult sets the final look at once from any stage, so
 * a caller can cut the animation short. Reveal starts from it too, which keeps the colours and
 * glyphs the same on both ways.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The bonus goal of a finished level: open at first, then reached or missed.</summary>
public sealed class ResultGoal : MyBehaviour
{
    private const int ReachedSound = 31;
    private const int MissedSound = 32;
    private const float WordsWidth = 450;
    private const float WordsWidthAlone = 662;

    [Bound] private readonly Image bonusIcon = null!;
    [Bound("BonusIcon/Mark")] private readonly Shape mark = null!;
    [Bound("BonusIcon/Mark/Glyph")] private readonly Image glyph = null!;
    [Bound] private readonly MyText words = null!;
    [Bound] private readonly Node bonusReward = null!;

    /// <summary>Where the coins come from.</summary>
    public Node Reward => bonusReward;

    public void Show(BonusGoal goal, int coins)
    {
        bonusIcon.SpriteName = goal.Icon;
        bonusIcon.IsGrey = true;
        words.Value = goal.Title;
        // The right offset is the left one plus the wanted width, so the words get more room when
        // no coins stand beside them. A left offset of 100 gives 550 with coins and 762 without.
        words.Node.OffsetMax = words.Node.OffsetMax with { X = words.Node.OffsetMin.X + (coins > 0 ? WordsWidth : WordsWidthAlone) };
        bonusReward.Find<MyText>("Amount")!.Value = "+" + Figures.Write(coins);
        mark.Node.Active = bonusReward.Active = false;
    }

    /// <summary>The result at rest.</summary>
    public void ShowResult(bool isReached, bool isPaid)
    {
        bonusIcon.IsGrey = !isReached;
        mark.StyleName = isReached ? "goal-mark green" : "goal-mark grey";
        glyph.SpriteName = isReached ? "glyph-check" : "glyph-close";
        mark.Node.Active = true;
        bonusReward.Active = isPaid;
        foreach (var node in new[] { mark.Node, bonusReward })
        {
            // Running tweens must end first, or they would go on changing the scale that is set
            // next.
            node.KillTweens();
            node.Scale = new(1);
        }
    }

    /// <summary>Stamps the result on the goal.</summary>
    public async Task Reveal(bool isReached)
    {
        // The coins stay hidden here even for a reached goal, until RevealReward shows them.
        ShowResult(isReached, isPaid: false);
        AudioHelper.PlaySound(isReached ? ReachedSound : MissedSound);
        VibrateHelper.VibrateTest(2);
        // This has to follow ShowResult, which sets the scale to 1. The mark then shrinks from
        // double size onto the icon.
        mark.Node.Scale = new(2);
        await mark.Node.ScaleTo(1, 0.3f).SetEase(Ease.OutBack).Done;
    }

    public async Task RevealReward()
    {
        bonusReward.Active = true;
        // The coins swell and shrink back in two tweens, one after the other, so the task takes
        // half a second.
        await bonusReward.ScaleTo(1.4f, 0.25f).Done;
        await bonusReward.ScaleTo(1, 0.25f).Done;
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
