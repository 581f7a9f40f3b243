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
    private readonly int[] kindCounts = new int[(int)CardType.Silver + 1];

    public WordPlanner() => hearts = new HeartRepair(left, Plan);

    /// <summary>The entries of the last plan in word order.</summary>
    public List<MagicWandLetterData> Plan { get; } = [];

    public void SetCards(LettersData data) => cards.Set(data);

    public bool TryPlan(string word)
    {
        if (!cards.MayGive(word)) return false;
        left.Set(cards);
        Plan.Clear();
        Array.Clear(kindCounts);
        var used = 0;
        for (var position = 0; position < word.Length;)
        {
            var rest = word.AsSpan(position);
            if (rest.StartsWith("QU") && Take(ref left.Regulars[Qu]))
            {
                Add(CardType.Normal, "QU");
                position += 2;
                used++;
            }
            else if (left.TakePair(rest) is { } pair)
            {
                Add(CardType.Magnet, pair.Letters);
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
        return used <= MostCards && hearts.TryEven(kindCounts[(int)CardType.Heart]);
    }

    /// <summary>How many entries each kind had before hearts were evened out.</summary>
    public Dictionary<CardType, int> GetKindCounts()
    {
        var counts = new Dictionary<CardType, int>();
        for (var kind = 0; kind < kindCounts.Length; kind++)
            if (kindCounts[kind] > 0) counts.Add((CardType)kind, kindCounts[kind]);
        return counts;
    }

    private bool TakeLetter(int place, bool first)
    {
        var text = TextOf(place);
        if (FollowsWild() && Take(ref left.Mirrors)) Add(CardType.Mirror, CardData.MirrorText);
        else if (first && Take(ref left.Heads[place])) Add(CardType.Head, text);
        else if (Take(ref left.Hearts[place])) Add(CardType.Heart, text);
        else if (Take(ref left.Regulars[place])) Add(CardType.Normal, text);
        else if (Plan is [.., var last] && last.letter == text && Take(ref left.Mirrors)) Add(CardType.Mirror, CardData.MirrorText);
        else if (Take(ref left.HeartWilds)) Add(CardType.Heart, CardData.Wild);
        else if (Take(ref left.Wilds)) Add(CardType.Normal, CardData.Wild);
        else return false;
        return true;
    }

    /// <summary>A mirror behind a wild card becomes whatever letter is needed, and so does one behind that mirror.</summary>
    private bool FollowsWild()
    {
        var last = Plan.Count - 1;
        while (last >= 0 && Plan[last].letter == CardData.MirrorText) last--;
        return last >= 0 && Plan[last].letter == CardData.Wild;
    }

    private void Add(CardType kind, string letter)
    {
        Plan.Add(new MagicWandLetterData(kind, letter));
        kindCounts[(int)kind]++;
    }
}
