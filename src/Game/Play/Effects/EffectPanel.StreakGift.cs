using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The gift of the win streak: a shell opens over the extra pile, and what is in it flies to its places.</remarks>
public sealed partial class EffectPanel
{
    private async Task StreakGift(int grade, Vector2 place, Action? isOver)
    {
        const float shellSeconds = 0.7f, lookSeconds = 1.3f, gap = 0.2f;
        if (UIMgr.S.FindPanel<GamePanel>() is not { } game) return;
        var gift = StreakGiftContent.Of(grade);
        var shell = Take("Shell", place);
        shell.Scale = Vector2.Zero;
        shell.ScaleTo(1.4f, 0.4f).SetEase(Ease.OutBack);
        shell.RotateTo(-12, 0.1f).SetDelay(0.4f).SetLoops(4, LoopKind.Yoyo);
        await Wait.Seconds(shellSeconds, game.Node);

        AudioHelper.PlaySoundByName("competition_win");
        VibrateHelper.VibrateTest(1);
        shell.ScaleTo(0, 0.2f).SetEase(Ease.InBack).OnComplete(shell.Destroy);
        var content = Take("StreakGift", place + new Vector2(0, 150));
        var (coins, multiplier, cards) = (content.Find("Row/Coins")!, content.Find("Row/Multiplier")!, content.Find("Row/Cards")!);
        coins.Find<MyText>("Label")!.Value = $"{gift.Coins}";
        multiplier.Find<MyText>("Label")!.Value = gift.PropId == ItemId.HalfMore ? "×1.5" : "×2";
        cards.Find<MyText>("Label")!.Value = $"+{gift.Cards}";
        cards.Active = gift.Cards > 0;
        TweenHelper.DoScaleFromTo(content, 0, 1, 0.3f).SetEase(Ease.OutBack);
        await Wait.Seconds(lookSeconds, game.Node);

        AudioHelper.PlaySoundByName("light_fly");
        CoinFly(gift.Coins, coins.Position).Forget();
        coins.Scale = Vector2.Zero;
        await Wait.Seconds(gap, game.Node);
        if (gift.Cards > 0) TrailFly(cards.Position, game.Extra.Node.Position, game.Board.Resume).Forget();
        cards.Scale = Vector2.Zero;
        await Wait.Seconds(gap, game.Node);
        TrailFly(multiplier.Position, game.Submit.MultiplierPosition, () =>
        {
            game.PlayScoutMulGift();
            isOver?.Invoke();
        }).Forget();
        content.Destroy();
    }
}
