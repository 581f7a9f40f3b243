/*
 * Holds the wand booster while a found word is tapped onto the board, then spends it and saves.
 * Play closes touch, reports the word, waits and then taps the cards that WandSpelling.Spell
 * yields, one at a time. The cards are read once, before the wait, and that list serves both the
 * report and the spelling.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Plays a word that was found into the tray, card by card as the player would. He submits it himself.</summary>
internal sealed class MagicWand(GamePanel panel)
{
    private const float WandSeconds = 2;
    private const float LetterSeconds = 0.15f;
    private const float RestSeconds = 0.5f;

    public async Task Play(MagicWandFoundData found)
    {
        var (run, owner) = (panel.Run, panel.Board.Cards);
        var cards = WandSpelling.GetCards(run.Board);
        // Lasts until the method leaves, so touch stays closed through the rest after the last
        // card too.
        using var closing = run.Touch.Close();
        panel.Held.Hold(ItemId.ShowBest);
        try
        {
            EnumEventSystem.S.Send(EventID.ShowBestFly);
            Report(cards, found);
            await Wait.Seconds(WandSeconds, owner);
            foreach (var card in WandSpelling.Spell(cards, found.letterDatas))
            {
                run.Board.Tap(card);
                // Its partner follows it.
                await Wait.Seconds(card is MagnetCard ? 2 * LetterSeconds : LetterSeconds, owner);
            }
            panel.Held.Spend();
            panel.ImmediateSave();
        }
        finally
        {
            // After Spend nothing is held and this does nothing; if a wait or a tap throws before
            // that, the player gets the wand back.
            panel.Held.GiveBack();
        }
        await Wait.Seconds(RestSeconds, owner);
    }

    private void Report(List<BaseCard> cards, MagicWandFoundData found)
    {
        var pool = GameHelper.GetLetterData(cards);
        // Each letter is repeated by its count: A twice and B once give "A,A,B,". The special
        // kinds follow, each after a space, and empty ones are left out.
        var letters = string.Concat(pool.regulars.Select(letter => string.Concat(Enumerable.Repeat(letter.Key + ",", letter.Value))));
        Dictionary<string, int>[] others = [pool.magnets, pool.wildcards, pool.mirrorcards, pool.headcards];
        var input = " " + letters + string.Concat(others.Where(kind => kind.Count > 0).Select(
            kind => " " + string.Join(',', kind.SelectMany(letter => Enumerable.Repeat(letter.Key, letter.Value)))));
        var word = found.enery?.word ?? "";
        GameLog.log_InGame(input);
        GameLog.log_InGame(string.Join(',', found.letterDatas.Select(letter => letter.letter)));
        GameLog.log_InGame(word);
        panel.Reports.Send(GameReportEvents.Prop_Cost_Magic, ("Input", input), ("Output", word));
    }
}
