/*
 * Carries out a booster once OnUseItem is told of it. Simple ones change the run at once; those
 * with an animation run on as tasks that nobody waits for, so OnUseItem returns before they end.
 * The shuffle and the multiplier card change and save the run first and animate afterwards.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Applies boosters to the level. Whoever asks for one has paid for it.</summary>
internal sealed class BoosterEffects(GamePanel panel)
{
    private const float TrailSeconds = 0.75f;

    /// <summary>
    /// Read anew from the panel at each use, so it follows a change of run.
    /// </summary>
    private LevelRun Run => panel.Run;

    public void OnUseItem(UseItem use)
    {
        switch (use.Item)
        {
            case ItemId.Wild:
                Run.Board.Grid.AddWildCard();
                RunStore.Save(Run);
                break;
            case ItemId.Hammer:
                panel.Hammer.Begin();
                break;
            case ItemId.Shuffle:
                Shuffle(use.IsLesson).Forget();
                break;
            case ItemId.ShowBest:
                Run.Progress.showBestNum++;
                new MagicWand(panel).Play(panel.ShowBest.magicWandFoundData).Forget();
                break;
            case ItemId.AdMultiplier:
                MakeMultiplierCard().Forget();
                break;
            case ItemId.HalfMore or ItemId.DoubleScore or ItemId.StreakDouble:
                Run.Progress.multipleNum++;
                Run.Reports.Send(GameReportEvents.Prop_Cost_2X_card);
                UseScoutMul(use.Item).Forget();
                break;
        }
    }

    private async Task Shuffle(bool isLesson)
    {
        var run = Run;
        Run.Reports.SendShort(GameReportEvents.Prop_Fresh_Board);
        // Touch stays closed until the new letters are there, and opens again even if something in
        // between throws.
        using (run.Touch.Close())
        {
            run.Progress.shuffleNum++;
            // A lesson deals the letters from the level's own data; otherwise null leaves the
            // choice to the grid.
            run.Board.Grid.Shuffle(isLesson ? panel.GetSystem<LevelSystem>().GetCardData(run.config, shuffleFix: false) : null);
            RunStore.Save(Run);
            await panel.Board.NewLetters;
        }
    }

    private async Task MakeMultiplierCard()
    {
        var grid = Run.Board.Grid;
        // Without a card that can take the multiplier nothing happens, and nothing is saved.
        if (grid.GetAdMultipleCards() is not { Count: > 0 } cards) return;
        var card = cards[Engine.Current.Random.Next(cards.Count)];
        // Taken before the card changes its type; the effect flies here afterwards.
        var place = panel.Board.GetMono(card).Node.Position;
        using (new StillBoard(panel))
        {
            grid.ChangeCardType(card, CardType.Multiplier, "2");
            RunStore.Save(Run);
            await panel.CreateEffect(panel.Ad_Multiple.Node.Position, place);
            AudioHelper.PlaySoundByName("ad_card_multiple");
        }
    }

    private async Task UseScoutMul(int propId)
    {
        // The multiplier counts from here on. The trail and the 0.75 seconds of waiting only delay
        // the gift animation.
        Run.AddMultiplier(propId);
        panel.ScoutMul.Refresh();
        new PlayTrailAsync(panel.ScoutMul.Node.Position, panel.Submit.MultiplierPosition).Send();
        await Wait.Seconds(TrailSeconds, panel.Board.Cards);
        panel.PlayScoutMulGift();
    }
}
