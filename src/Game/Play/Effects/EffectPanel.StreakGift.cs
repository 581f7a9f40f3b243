/*
 * Plays the streak gift in three stages that OnScoutGiftAnim runs in order: OpenShell rattles and
 * bursts the shell, ShowContent fills the sheet, and PlayScoutGiftRewardAsync sends the pieces
 * off. The pauses are tied to the node of the run's cards, while the flying pieces hang on flyRoot
 * and can outlast the sheet. Coins and pearls are only shown here; the multiplier and the cards
 * also call the game panel when they land.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>
/// The gift of the win streak: a shell opens over the extra pile, and what is in it flies to its places. The player owns all
/// of it already. The show belongs to the run of the level and ends with it.
/// </remarks>
public sealed partial class EffectPanel
{
    /// <summary>It is heard at every level's start while the streak lasts.</summary>
    private const float FanfareVolume = 0.56f;

    /// <param name="isOver">Called when the last piece has arrived.</param>
    private async Task OnScoutGiftAnim(int grade, Vector2 place, Action? isOver)
    {
        // Without a game screen, or with a grade out of range, the method returns and isOver is
        // not called.
        if (UIMgr.S.FindPanel<GamePanel>() is not { } game || grade is < 1 or > GameData.HighestGrade) return;
        var run = game.Board.Cards;
        var shell = Create("Ef_GameShell", place);
        Node? sheet = null;
        try
        {
            await OpenShell(shell, grade, run);
            var gift = StreakGift.GetContent(grade);
            sheet = Create("Ef_ScoutReward", place + new Vector2(0, 150));
            ShowContent(sheet, gift);
            await Wait.Seconds(1.7f, run);
            await PlayScoutGiftRewardAsync(sheet, gift, game, run);
            isOver?.Invoke();
        }
        finally
        {
            // Both nodes are removed even when a wait breaks off; the sheet is still null if that
            // happens while the shell opens.
            shell.Destroy();
            sheet?.Destroy();
        }
    }

    private static async Task OpenShell(Node shell, int grade, Node run)
    {
        const float comesSeconds = 0.5f, rattleSeconds = 0.4f;
        shell.Find<Image>("Icon")!.SpriteName = StreakGift.GetPicture(grade);
        shell.Find<MyText>("Grade/Label")!.Value = $"{grade}/{GameData.HighestGrade}";
        TweenHelper.DoScaleFromTo(shell, 0, 0.85f + 0.15f * grade, comesSeconds).SetEase(Ease.OutBack);
        await Wait.Seconds(comesSeconds, run);
        AudioHelper.PlaySoundByName("shell_fly");
        // Four legs of 0.1 seconds: out to -12 degrees and back, twice, so the icon ends at the
        // angle it began with.
        shell.Find("Icon")!.RotateTo(-12, rattleSeconds / 4).SetLoops(4, LoopKind.Yoyo);
        await Wait.Seconds(rattleSeconds, run);
        AudioHelper.PlaySoundByName("competition_win", FanfareVolume);
        VibrateHelper.VibrateTest(1);
        Flourish.Sparkle(shell);
        // Not awaited, so the sheet appears while the shell is still shrinking.
        shell.ScaleTo(0, 0.3f).SetEase(Ease.InBack);
    }

    private static void ShowContent(Node sheet, StreakGiftContent gift)
    {
        Show("Coins", Figures.Write(gift.Coins), true);
        Show("Pearls", gift.ArePearlsDoubled ? $"<color=#2B7F3E>{2 * gift.Pearls}</color>" : $"{gift.Pearls}", gift.Pearls > 0);
        Show("Cards", $"+{gift.Cards}", gift.Cards > 0);
        Show("Multiplier", Figures.WriteTimes(gift.Factor), true);
        // The same flag orders the departures in PlayScoutGiftRewardAsync, so change both
        // together.
        if (!gift.CardsComeFirst) sheet.Find("Row/Cards")!.MoveToFront();
        if (gift.Pearls > 0) sheet.Width += 150;
        TweenHelper.DoScaleFromTo(sheet, 0, 1, 0.2f).SetEase(Ease.OutBack);

        void Show(string part, string label, bool isGiven)
        {
            sheet.Find($"Row/{part}")!.Active = isGiven;
            sheet.Find<MyText>($"Row/{part}/Label")!.Value = label;
        }
    }

    private async Task PlayScoutGiftRewardAsync(Node sheet, StreakGiftContent gift, GamePanel game, Node run)
    {
        AudioHelper.PlaySoundByName("light_fly");
        CoinFly(gift.Coins, TakeOut("Coins").Node.Position).Forget();
        if (gift.Pearls > 0) PopReward(sheet.Find("Row/Pearls")!).Forget();
        List<(string Part, Vector2 To, Action Lands)> pieces = [("Multiplier", game.Submit.MultiplierPosition, game.PlayScoutMulGift)];
        if (gift.Cards > 0) pieces.Insert(gift.CardsComeFirst ? 0 : 1, ("Cards", game.Extra.Bg.ToWorldPoint(game.Extra.DealCardPos), game.PlayScoutAddExtraCardGift));
        var last = Task.CompletedTask;
        foreach (var (part, to, lands) in pieces)
        {
            await Wait.Seconds(0.2f, run);
            // Each flight takes 0.5 seconds and starts 0.2 after the one before, so the last to
            // start is also the last to land and awaiting it alone is enough: with cards in the
            // gift the landings come at 0.7 and 0.9.
            last = PlayItemTrailAsync(TakeOut(part), to, () =>
            {
                // The flight is not tied to the run, so it can land after the cards are gone; the
                // game panel is then not called.
                if (run.IsAlive) lands();
            });
        }
        sheet.ScaleTo(0, 0.2f).SetEase(Ease.InBack);
        await last;

        // The others keep their places.
        Image TakeOut(string part)
        {
            sheet.Find($"Row/{part}")!.GetOrAdd<Group>().Alpha = 0;
            return sheet.Find<Image>($"Row/{part}/Icon")!;
        }
    }

    /// <summary>Over when the picture has landed; its sparks stay a little longer.</summary>
    private async Task PlayItemTrailAsync(Image picture, Vector2 to, Action landed)
    {
        var trail = Create("EffectFlyItemTrail", picture.Node.Position);
        var copy = trail.Find<Image>("Image")!;
        copy.SpriteName = picture.SpriteName;
        Flourish.AddTrail(trail, 50);
        await trail.MoveTo(to, 0.5f).Done;
        // Only the picture vanishes; the node itself stays another 0.8 seconds, because the sparks
        // hang on it and last 0.7.
        copy.Node.Scale = Vector2.Zero;
        Flourish.Sparkle(trail);
        Tween.Delay(0.8f, () =>
        {
            VibrateHelper.VibrateTest(2);
            trail.Destroy();
        }).BindTo(trail);
        landed();
    }

    /// <summary>What has no place on the screen to fly to swells and fades.</summary>
    private async Task PopReward(Node reward)
    {
        // Copied before the original turns invisible, and hung on flyRoot, so that the shrinking
        // sheet does not take it along.
        var copy = Put(reward.Copy(), reward.Position + new Vector2(0, 23));
        reward.GetOrAdd<Group>().Alpha = 0;
        Flourish.Sparkle(copy);
        copy.ScaleTo(1.4f, 0.4f).SetEase(Ease.OutBack);
        await copy.GetOrAdd<Group>().FadeTo(0, 0.4f).SetDelay(0.6f).Done;
        copy.Destroy();
    }
}
