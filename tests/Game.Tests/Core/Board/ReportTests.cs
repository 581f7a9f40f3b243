/*
 * Records what the board tells its view and compares the lines in order. Log turns each call into
 * a short text, so a change in sequence shows as a different list. The view is set after the deal,
 * so dealing leaves no lines.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>What a view hears, in which order.</summary>
public class ReportTests
{
    [Fact]
    public void A_word_leaves_card_by_card_before_anything_answers_it()
    {
        var level = Deals.Play("L:Lock:1 S:Seal:3 B E:Enchanted:2 / . . O K:Key:1", extra: new ExtraTerms(1, 20, 20));
        var heard = new List<string>();
        level.Grid.View = new Log(heard);

        // The open card of the pile comes last among the playable ones; here it is T.
        level.Tap(level.GetPlayable()[^1]);
        foreach (var letter in "OK") level.Tap(level.GetPlayable().Find(card => card.data.word == letter.ToString())!);
        Assert.Equal(["0:T", "tray", "1:O", "up B", "tray", "2:K", "up E", "tray"], heard);

        heard.Clear();
        Assert.True(level.Submit(_ => true));
        // All three cards leave before the lock and the seal answer, and the tray is reported
        // last. Seven cards were in play, counting T from the pile, so the count starts at 6.
        Assert.Equal(["T gone, 6 left", "O gone, 5 left", "K gone, 4 left", "K opens L", "open S", "tray"], heard);
    }

    private sealed class Log(List<string> lines) : IBoardView
    {
        public void CardSelected(BaseCard card, int slot) => lines.Add($"{slot}:{card.data.word}");

        public void CardTurned(BaseCard card) => lines.Add($"{(card.FaceUp ? "up" : "down")} {card.data.word}");

        public void CardSubmitted(BaseCard card, int remaining) => lines.Add($"{card.data.word} gone, {remaining} left");

        /// <summary>
        /// A seal opens by the word itself and has no key, which is why null gets a line of its
        /// own.
        /// </summary>
        public void LockChanged(BaseCard card, BaseCard? key) =>
            lines.Add(key == null ? $"open {card.data.word}" : $"{key.data.word} opens {card.data.word}");

        public void TrayChanged() => lines.Add("tray");
    }
}
