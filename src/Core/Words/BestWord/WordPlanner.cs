using static MainGame.LetterStock;
using static MainGame.MagicWandFoundData;

namespace MainGame;

/// <summary>
/// Plans how the cards of a stock spell a word. It takes the first card that serves for each letter and never goes back, so
/// it finds the words that a player can put down without much thought. One planner serves a whole search.
/// </summary>
internal sealed class WordPlanner
{
    private const int MostCards = 9;

    private readonly LetterStock cards = new();
    private readonly LetterStock left = new();
    private readonly HeartRepair hearts;
    private readonly MagicWandFoundData found = new();

    public WordPlanner() => hearts = new HeartRepair(left, Plan);

    /// <summary>The entries of the last plan in word order.</summary>
    public List<MagicWandLetterData> Plan => found.letterDatas;

    public void SetCards(LettersData data) => cards.Set(data);

    public bool TryPlan(string word)
    {
        if (!cards.MayGive(word)) return false;
        left.Set(cards);
        Plan.Clear();
        found.typeCount.Clear();
        var used = 0;
        for (var position = 0; position < word.Length;)
        {
            var rest = word.AsSpan(position);
            if (rest.StartsWith("QU") && Take(ref left.Regulars[Qu]))
            {
                found.AddLetter(CardType.Normal, "QU");
                position += 2;
                used++;
            }
            else if (left.TakePair(rest) is { } pair)
            {
                found.AddLetter(CardType.Magnet, pair.Letters);
                position += pair.Letters.Length;
                used += 2;
            }
            else if (TakeLetter(PlaceOf(rest[0]), first: position == 0))
            {
                position++;
                used++;
            }
            else return false;
        }
        return used <= MostCards && hearts.TryEven(found.GetTypeCount(CardType.Heart));
    }

    /// <summary>How many entries each kind had before hearts were evened out.</summary>
    public Dictionary<CardType, int> GetKindCounts() => new(found.typeCount);

    private bool TakeLetter(int place, bool first)
    {
        var text = TextOf(place);
        if (left.Mirrors > 0 && FollowsWild() && Take(ref left.Mirrors)) found.AddLetter(CardType.Mirror, CardData.MirrorText);
        else if (first && Take(ref left.Heads[place])) found.AddLetter(CardType.Head, text);
        else if (Take(ref left.Hearts[place])) found.AddLetter(CardType.Heart, text);
        else if (Take(ref left.Regulars[place])) found.AddLetter(CardType.Normal, text);
        else if (Plan is [.., var last] && last.letter == text && Take(ref left.Mirrors)) found.AddLetter(CardType.Mirror, CardData.MirrorText);
        else if (Take(ref left.HeartWilds)) found.AddLetter(CardType.Heart, CardData.Wild);
        else if (Take(ref left.Wilds)) found.AddLetter(CardType.Normal, CardData.Wild);
        else return false;
        return true;
    }

    /// <summary>A mirror behind a wild card becomes whatever letter is needed, and so does one behind that mirror.</summary>
    private bool FollowsWild() => found.GetLastLetter() == CardData.Wild;
}
