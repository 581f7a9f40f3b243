using System.Diagnostics;
using ZendaFramework;
using static MainGame.MagicWandFoundData;

namespace MainGame;

/// <summary>Chooses the cards for a word that the wand has found.</summary>
public static class WandSpelling
{
    private const string Qu = "QU";

    /// <summary>The cards that the wand may use: what lies open on the board and on the extra pile.</summary>
    public static List<BaseCard> GetCards(LevelBoard board) => [.. board.Grid.GetMagicCards(), .. board.Extra.rightCardStack.TakeLast(1)];

    /// <summary>The best word that can be submitted: not one of golden copies only, or of silver ones.</summary>
    public static MagicWandFoundData FindWord(MagicWandModel wand, LevelBoard board)
    {
        var cards = GetCards(board);
        var time = Stopwatch.StartNew();
        var best = wand.FindBestMatch(GameHelper.GetLetterData(cards), [], word => !IsAll(CardType.Golden, word) && !IsAll(CardType.Silver, word));
        Log.i($"Execution Time: {time.ElapsedMilliseconds} ms");
        return best;

        // These cards stay on the board when they are tapped, so the choice is the same without the taps.
        bool IsAll(CardType kind, MagicWandFoundData word) => Spell(cards, word.letterDatas).All(card => card.data.cardType == kind);
    }

    /// <summary>Card after card to tap. Each is chosen when the one before lies in the tray; a letter without a card is left out.</summary>
    public static IEnumerable<BaseCard> Spell(List<BaseCard> cards, IEnumerable<MagicWandLetterData> word)
    {
        List<MagicWandLetterData> letters = [.. word];
        for (var i = 0; i < letters.Count; i++)
        {
            var free = cards.FindAll(card => !card.selected && (i == 0 || card is not HeadCard));
            if (letters[i].letter == Qu && Choose(free, letters[i]) == null)
            {
                letters[i] = new(CardType.Normal, "Q");
                letters.Insert(i + 1, new(CardType.Normal, "U"));
            }
            if ((Choose(free, letters[i]) ?? free.Find(card => card.data.IsWild)) is { } card) yield return card;
            else Log.e("出事了 2004 魔法棒道具出大问题 没找到对应的字母卡牌");
        }
    }

    /// <summary>A magnet whose pair spells the letters, or of the cards that show the letter the one that is best got rid of.</summary>
    private static BaseCard? Choose(List<BaseCard> free, MagicWandLetterData wanted)
    {
        if (wanted.letter.Length > 1 && wanted.letter != Qu)
            return free.OfType<MagnetCard>().FirstOrDefault(card => card.Partner is { } other && free.Contains(other) && card.data.word + other.data.word == wanted.letter);

        var fitting = wanted.letter == CardData.MirrorText
            ? free.FindAll(card => card.data.IsMirror)
            : free.FindAll(card => card.data.word == wanted.letter && card is not MagnetCard && !card.data.IsMirror);
        return fitting.Where(card => card is HeartCard == (wanted.usedCardType == CardType.Heart))
            .OrderBy(card => card.GetOrder()).ThenByDescending(card => card.data.cardId).FirstOrDefault();
    }
}
