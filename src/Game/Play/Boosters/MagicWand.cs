using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Plays a word that was found into the tray, card by card as the player would. He submits it himself.</summary>
internal sealed class MagicWand(GamePanel panel)
{
    private const float WandSeconds = 1.7f;
    private const float LetterSeconds = 0.15f;
    private const float RestSeconds = 0.3f;

    /// <summary>The cards that the wand may use: what lies open on the board and on the extra pile.</summary>
    public static List<BaseCard> GetCards(LevelRun run) => [.. run.Board.Grid.GetMagicCards(), .. run.Board.Extra.rightCardStack.TakeLast(1)];

    public async Task Play(MagicWandFoundData found)
    {
        var run = panel.Run;
        var cards = GetCards(run);
        Report(cards, found);
        using (run.Touch.Close())
        {
            EnumEventSystem.S.Send(EventID.ShowBestFly);
            await Wait.Seconds(WandSeconds, panel.Board.Cards);
            List<MagicWandFoundData.MagicWandLetterData> letters = [.. found.letterDatas];
            for (var i = 0; i < letters.Count; i++)
            {
                if (Choose(cards, letters[i], isFirst: i == 0) is not { } card)
                {
                    // A "QU" can also be spelled with a Q and a U.
                    if (letters[i].letter != "QU") continue;
                    letters[i] = new(CardType.Normal, "Q");
                    letters.Insert(i + 1, new(CardType.Normal, "U"));
                    i--;
                    continue;
                }
                if (card.remain <= 1) cards.Remove(card);
                run.Board.Tap(card);
                await Wait.Seconds(LetterSeconds, panel.Board.Cards);
            }
            await Wait.Seconds(RestSeconds, panel.Board.Cards);
        }
    }

    /// <summary>The card for a letter: a magnet whose pair spells it, a card that shows it, or a wild one.</summary>
    private static BaseCard? Choose(List<BaseCard> cards, MagicWandFoundData.MagicWandLetterData wanted, bool isFirst)
    {
        var free = cards.FindAll(card => !card.selected && (isFirst || card is not HeadCard));
        if (wanted.letter.Length > 1 && wanted.letter != "QU")
            return free.OfType<MagnetCard>().FirstOrDefault(card => card.data.word + card.Partner?.data.word == wanted.letter);

        var fitting = wanted.letter == "@"
            ? free.FindAll(card => card.data.IsMirror)
            : free.FindAll(card => card.data.word == wanted.letter && card is not MagnetCard && !card.data.IsMirror);
        return fitting.Where(card => card is HeartCard == (wanted.usedCardType == CardType.Heart))
                .OrderBy(card => card.GetOrder()).ThenByDescending(card => card.data.cardId).FirstOrDefault()
            ?? (wanted.letter == "QU" ? null : free.Find(card => card.data.IsWild));
    }

    private void Report(List<BaseCard> cards, MagicWandFoundData found)
    {
        var pool = GameHelper.GetLetterData(cards);
        var letters = string.Concat(pool.regulars.Select(letter => string.Concat(Enumerable.Repeat(letter.Key + ",", letter.Value))));
        Dictionary<string, int>[] others = [pool.magnets, pool.wildcards, pool.mirrorcards, pool.headcards];
        var input = " " + letters + string.Concat(others.Where(kind => kind.Count > 0).Select(
            kind => " " + string.Join(',', kind.SelectMany(letter => Enumerable.Repeat(letter.Key, letter.Value)))));
        panel.Reports.Send("Prop_Cost_Magic", ("Input", input), ("Output", found.enery?.word ?? ""));
    }
}
