/*
 * Shows how many starfish the player has against what the current starfish box needs, with that
 * box's reward beside it. RefreshStarFishProgress sets the bar at once, while CreatStarFishEffect
 * plays a claim whose results are already settled and only displays them. Both go through
 * ShowGoal, which writes label and reward and returns the share for the bar. The bar has to sit
 * below a TreasureScreen, which makes the reward leap out.
 */
using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The week's starfish on their way to the next starfish box.</summary>
public sealed class StarfishBar : MyBehaviour
{
    /// <summary>For a whole bar.</summary>
    private const float FillSeconds = 0.5f;

    private const float BeatSeconds = 0.233f;
    private const float FlightSeconds = 0.3f;

    [Bound] private readonly ProgressBar progressImg = null!;
    [Bound("ProgressImg/Label")] private readonly MyText progressText = null!;
    [Bound] private readonly EndlessRewardItem fishReward = null!;
    [Bound] private readonly Node starFishIcon = null!, fishLight = null!, fishFlyEffect = null!;

    private static StarFishBoxConfig Boxes => EndlessTreasureSystem.StarfishBoxes;

    public void RefreshStarFishProgress(int starfish, int box) => progressImg.Value = ShowGoal(starfish, box);

    /// <summary>The starfish of a claim swell where they lay, fly into the bar and fill it.</summary>
    public async Task CreatStarFishEffect(TreasureClaim claim, Vector2 position)
    {
        fishFlyEffect.Active = true;
        fishFlyEffect.Position = position;
        await TweenHelper.DoScaleFromTo(fishFlyEffect, 1, 1.4f, BeatSeconds).SetEase(Ease.OutBack).Done;
        await fishFlyEffect.MoveTo(starFishIcon.Position, FlightSeconds).SetEase(Ease.InQuad).Done;
        AudioHelper.PlaySoundByName("ad_effect");
        fishFlyEffect.Active = false;
        fishLight.Active = true;
        starFishIcon.PunchScale(new(0.3f), FlightSeconds, vibrations: 4);
        await DoStarFishAddAnim(claim);
        await Wait.Seconds(BeatSeconds, Node);
        fishLight.Active = false;
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private async Task DoStarFishAddAnim(TreasureClaim claim)
    {
        // Each box the claim completed gets a full run to 1 and a reset to 0, and the rest goes
        // into the box now being filled. From box 2 to box 4 the loop runs for 2 and 3, and the
        // last Fill is for 4.
        var added = claim.Box.starfish;
        for (var box = claim.StarfishBoxBefore; box < claim.StarfishBox; box++)
        {
            ShowGoal(claim.Starfish, box);
            await Fill(1, added, box).Done;
            // The leap copies fishReward, so it has to start before the next ShowGoal puts another
            // box's reward there.
            Node.GetAbove<TreasureScreen>()!.CreatPopRewardEffect(fishReward, small: false);
            progressImg.Value = 0;
            added = claim.Starfish;
        }
        // ShowGoal runs first as an argument, so the label changes before the bar moves. Nobody
        // awaits this last run.
        Fill(ShowGoal(claim.Starfish, claim.StarfishBox), added, claim.StarfishBox);
    }

    /// <summary>
    /// The time grows with the starfish added: 10 towards a box of 40 take 0.5 * 10 / 40 = 0.125
    /// seconds.
    /// </summary>
    private Tween Fill(float share, int added, int box) => progressImg.ValueTo(share, FillSeconds * added / Boxes.GetNeedFishCount(box)).BindTo(Node);

    /// <summary>Gives the share of the way that is done.</summary>
    private float ShowGoal(int starfish, int box)
    {
        var need = Boxes.GetNeedFishCount(box);
        progressText.Value = $"{Figures.Write(starfish)}/{Figures.Write(need)}";
        fishReward.Init(Boxes.GetRewardId(box), Boxes.GetRewardCount(box));
        return (float)starfish / need;
    }
}
