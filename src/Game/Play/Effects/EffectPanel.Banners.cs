/*
 * Plays short-lived banners and flying effects over the board. Word praise and the bonus goal both
 * pass through Praise, which fades the previous banner and keeps the new one in lastPraise; the
 * wand only fades that banner. Fading ends no handler: each waits out its own show, then returns a
 * pooled node with GiveBack or destroys one that it created.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What appears over the board for a moment.</remarks>
public sealed partial class EffectPanel
{
    private const int GoalReached = 30;

    private Group? lastPraise;

    private async Task OnWordsOfEncouragement(ComboEffect.ComboType type, int index, string word)
    {
        if (Take(EffectPool.Praise) is not { } banner) return;
        banner.LocalPosition = new(0, 200);
        await Praise(banner, banner.Get<ComboEffect>()!.PlayComboEffect(type, index, word));
        GiveBack(banner);
    }

    /// <summary>A banner takes the place of the one before and gives way to the next card, so that a quick player always sees the board.</summary>
    private async Task Praise(Node banner, Task show)
    {
        HidePraise();
        var group = lastPraise = banner.GetOrAdd<Group>();
        // A pooled banner may still be transparent from an earlier HidePraise, so its alpha is set
        // back.
        group.Alpha = 1;
        await show;
        // A later banner may have taken the field during the wait; clearing it then would put that
        // banner out of reach of HidePraise.
        if (lastPraise == group) lastPraise = null;
    }

    private void HidePraise() => lastPraise?.FadeTo(0, 0.15f);

    private async Task OnBonusGoalFly(Vector2 medal)
    {
        const float seconds = 3, starLeavesAt = 1.4f;
        var banner = Create("EffectBonusGoal");
        banner.LocalPosition = new(0, 320);
        AudioHelper.PlaySound(GoalReached);
        VibrateHelper.VibrateTest(1);
        Flourish.Sparkle(banner.Find("Medal")!);
        var show = Praise(banner, Flourish.PopIn(banner, seconds));
        await Wait.Seconds(starLeavesAt, banner);
        // Not awaited, so the star flies while the banner shows: it leaves at 1.4 s and lands 0.75
        // s later, at about 2.15 s.
        OnBonusStarFly(medal, banner.Position).Forget();
        await show;
        banner.Destroy();
    }

    private async Task OnBonusStarFly(Vector2 medal, Vector2 from)
    {
        const float seconds = 0.75f;
        var star = Take(EffectPool.GoalStars, from)!;
        Flourish.AddTrail(star, 34);
        TweenHelper.DoScaleFromTo(star, 0.3f, 1, 0.25f).SetEase(Ease.OutBack);
        star.RotateTo(360, seconds);
        await star.MoveTo(medal, seconds).Done;
        SendEvent(EventID.BonusGoalCompleteAnim);
        AudioHelper.PlaySound("3_3");
        await star.ScaleTo(0, 0.2f).Done;
        GiveBack(star);
    }

    /// <summary>The wand is gone when the first card moves; its sparks fall a little longer.</summary>
    private async Task OnShowBestFly()
    {
        const float seconds = 3, waveSeconds = 1.75f;
        var burst = Create("Ef_MagicWand");
        var wand = burst.Find("Wand")!;
        HidePraise();
        AudioHelper.PlaySoundByName("magicwand_use");
        var sparks = burst.Add<Particles>();
        sparks.Style = Flourish.Bits("twinkle", 0, "#FFF3DC") with { Rate = 40, Duration = waveSeconds };
        sparks.Play();
        TweenHelper.DoScaleFromTo(wand, 0.3f, 1, 0.4f).SetEase(Ease.OutBack);
        // Six swings of 0.28 s take 1.68 s, so the rocking ends just before the wand shrinks at
        // 1.75 s.
        wand.Find("Icon")!.RotateTo(-24, 0.28f).SetLoops(6, LoopKind.Yoyo).SetEase(Ease.InOutSine);
        wand.ScaleTo(0, 0.25f).SetDelay(waveSeconds).SetEase(Ease.InBack);
        await WaitForSeconds(seconds);
        burst.Destroy();
    }
}
