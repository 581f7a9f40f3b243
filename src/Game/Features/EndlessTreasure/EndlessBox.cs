/*
 * Shows one row of the box table in the chain and plays its opening and unlocking. EndlessBoxPanel
 * drives it: Init sets the look, a tap asks the panel to open the box, and after the claim
 * DoGotRewardAnim empties it. The panel then calls Init again with a later row, so Init has to
 * undo what the animations changed.
 */
using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A box of the chain: locked until it is the first, then taken, then used again as the last.</summary>
public sealed class EndlessBox : TreasureCrate
{
    [Bound] private readonly Node starFishObj = null!, starFishImg = null!;
    [Bound] private readonly MyText fishText = null!;
    [Bound] private readonly Animator lockObj = null!;

    private bool isUnlocked;

    private EndlessBoxPanel Panel => (EndlessBoxPanel)Screen;

    public override void Init(EndlessBoxConfigClass row)
    {
        base.Init(row);
        // The saved unlockId decides this, so a box that was open comes back locked when it is
        // used again for a later row.
        Glows = isUnlocked = row.id == EndlessTreasureSystem.Data.unlockId;
        starFishObj.Active = row.starfish > 0;
        starFishImg.Scale = Vector2.One;
        fishText.Value = Figures.Write(row.starfish);
        lockObj.Node.Active = !isUnlocked;
        if (!isUnlocked) lockObj.Play("Shut");
    }

    public async Task DoGotRewardAnim(TreasureClaim claim, StarfishBar bar)
    {
        await PopRewards();
        if (config.starfish > 0)
        {
            starFishImg.Scale = Vector2.Zero;
            fishText.Value = "";
            await bar.CreatStarFishEffect(claim, starFishImg.Position);
        }
        // The box is finished only after its items have popped out and its starfish have reached
        // the bar.
        await DoFinishAnim();
    }

    public async Task DoUnlockAnim()
    {
        Log.i($"unlock:{config.id}");
        isUnlocked = true;
        AudioHelper.PlaySoundByName("endless_unlock");
        lockObj.Play("Open");
        await Wait.Seconds(0.2f, Node);
        // The box may have been taken during the wait, and then it must not light up again.
        Glows = !IsTaken;
    }

    protected override void OnClickBtn()
    {
        if (IsTaken || Panel.moving) return;
        if (isUnlocked)
        {
            Panel.OpenNextBox();
            return;
        }
        lockObj.Play("Shake");
        new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.endless_treasure_lock_toast)).Send();
    }
}
