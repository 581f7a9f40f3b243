/*
 * Takes stock of the cards at hand on a board and picks those that spell a word. The constructor
 * ranks the clickable cards, sets magnets, hearts and mirrors aside, and counts the letters of
 * board and extra pile. Find narrows a vocabulary by those counts alone, so a word from it can
 * still fail in Spell, which chooses real cards. The lists are filled once, so a changed board
 * needs a new instance.
 */
using MainGame;

namespace Cardwise.Boards;

/// <summary>The cards that a player can take now, and how they can spell a word.</summary>
internal sealed class Hand
{
    /// <summary>Special cards go first, then those on the highest pile, wild ones last.</summary>
    private readonly List<(BaseCard Card, int Letter, int Order)> cards = [];
    private readonly List<BaseCard> mirrors = [];
    private readonly List<BaseCard> magnets = [];
    private readonly List<BaseCard> hearts = [];

    /// <summary>The face-up cards of the extra pile, the top one first: each lies free once those before it are taken.</summary>
    private readonly List<(BaseCard Card, int Letter)> waste = [];

    private readonly LetterCount count;
    private readonly uint letters;
    private readonly int jokers;

    /// <param name="depth">How many cards lie on each other under a card.</param>
    public Hand(LevelBoard level, Func<BaseCard, int> depth)
    {
        Span<int> counts = stackalloc int[LetterCount.Kinds];
        foreach (var card in level.Grid.GetAllItems())
        {
            if (card.cleared)
                continue;
            if (card.data.IsMirror && card.unlock && level.Grid.ItemCanShow(card))
                mirrors.Add(card);
            if (!level.Grid.CanClick(card))
                continue;
            // Lower numbers are tried first. A step of GetOrder outweighs up to 19 cards of depth:
            // order 2 at depth 5 gives 35, order 3 gives 55, and a wild card of order 2 gives
            // 1035.
            Add(card, 20 * card.GetOrder() + (card.data.IsWild ? 1000 : 0) - depth(card));
            Count(card, counts);
        }

        // The end of the list is the top of the pile, so walking backwards puts the card that is
        // free now at index 0.
        for (var i = level.Extra.rightCardStack.Count - 1; i >= 0; i--)
        {
            var card = level.Extra.rightCardStack[i];
            waste.Add((card, LetterOf(card)));
            Count(card, counts);
        }

        foreach (var (_, letter, _) in cards)
            letters |= 1u << letter;
        foreach (var (_, letter) in waste)
            letters |= 1u << letter;
        count = LetterCount.Of(counts);
        // However many mirrors there are, they add one joker, since TakeMirror lays only one.
        jokers = counts[LetterCount.Wild] + (mirrors.Count > 0 ? 1 : 0);
    }

    /// <summary>The words that the letters alone allow.</summary>
    public List<int> Find(Vocabulary words) => words.Find(count, letters, jokers);

    /// <summary>The cards that spell the word, special ones first; null when they cannot.</summary>
    public BaseCard[]? Spell(byte[] word) =>
        TakeWithPairs(word) ?? Take(word, new BaseCard?[word.Length], false) ?? Take(word, new BaseCard?[word.Length], true);

    private static void Count(BaseCard card, Span<int> counts) => counts[LetterOf(card)] += Math.Min(card.remain, VantleSelectGrid.Slots);

    private void Add(BaseCard card, int order)
    {
        var place = cards.Count;
        while (place > 0 && cards[place - 1].Order > order)
            place--;
        cards.Insert(place, (card, LetterOf(card), order));
        if (card is MagnetCard)
            magnets.Add(card);
        if (card is HeartCard)
            hearts.Add(card);
    }

    private static int LetterOf(BaseCard card) => LetterCount.KindOf(card.data.word);

    private BaseCard[]? TakeWithPairs(byte[] word)
    {
        if (magnets.Count + hearts.Count + mirrors.Count == 0)
            return null;
        var taken = new BaseCard?[word.Length];
        // The single bars run all three even after one succeeds, so that a word can hold several
        // kinds. Magnets must come first, as they write without checking whether a place is taken.
        return TakeMagnets(word, taken) | TakeHearts(word, taken) | TakeMirror(word, taken) ? Take(word, taken, false) : null;
    }

    /// <summary>
    /// Fills the free places from left to right without going back on a choice, hence the two
    /// preferences that Spell tries. With C above A in the pile and only T on the board, CAT takes
    /// C, A, then T.
    /// </summary>
    private BaseCard[]? Take(byte[] word, BaseCard?[] taken, bool wasteFirst)
    {
        var top = 0;
        for (var i = 0; i < word.Length; i++)
        {
            if (taken[i] != null)
                continue;
            var fromWaste = top < waste.Count && Fits(waste[top].Letter, word[i]) ? waste[top].Card : null;
            var fromBoard = fromWaste != null && wasteFirst ? null : Best(word[i], i, taken);
            taken[i] = fromBoard ?? fromWaste;
            if (taken[i] == null)
                return null;
            if (fromBoard == null)
                top++;
        }

        // A word all of golden or all of silver cards is turned down, and Spell goes on to its
        // next attempt, if any.
        return Array.TrueForAll(taken, c => c is GoldenCard) || Array.TrueForAll(taken, c => c is SilverCard) ? null : Array.ConvertAll(taken, c => c!);
    }

    private static bool Fits(int card, int letter) => card == letter || card == LetterCount.Wild;

    private BaseCard? Best(int letter, int place, BaseCard?[] taken)
    {
        foreach (var (card, own, _) in cards)
        {
            // Magnets and hearts on the board are laid only by the pair methods, and a head card
            // only in the first place.
            if (Fits(own, letter) && card is not (MagnetCard or HeartCard) && (card is not HeadCard || place == 0) && IsLeft(card, taken))
                return card;
        }

        return null;
    }

    private static bool IsLeft(BaseCard card, BaseCard?[] taken)
    {
        var left = card.remain;
        // A stacked card can fill several places: with remain 2, it is left after one and used up
        // after two.
        foreach (var other in taken)
            left -= other == card ? 1 : 0;
        return left > 0;
    }

    private bool TakeMagnets(byte[] word, BaseCard?[] taken)
    {
        foreach (var magnet in magnets)
        {
            var partner = magnets.Find(((MagnetCard)magnet).IsBro);
            for (var i = 0; partner != null && i + 1 < word.Length; i++)
            {
                if (word[i] != LetterOf(magnet) || word[i + 1] != LetterOf(partner))
                    continue;
                (taken[i], taken[i + 1]) = (magnet, partner);
                return true;
            }
        }

        return false;
    }

    private bool TakeHearts(byte[] word, BaseCard?[] taken)
    {
        foreach (var (index, one) in hearts.Index())
        {
            foreach (var two in hearts.Skip(index + 1))
            {
                var first = Place(one, -1);
                // Passing the first place keeps two hearts of one letter apart: two E hearts take
                // places 1 and 2 of SEED, but find only one in BED.
                var second = first < 0 ? -1 : Place(two, first);
                if (second < 0)
                    continue;
                (taken[first], taken[second]) = (one, two);
                return true;
            }
        }

        return false;

        int Place(BaseCard heart, int other) => Enumerable.Range(0, word.Length)
            .FirstOrDefault(i => i != other && taken[i] == null && word[i] == LetterOf(heart), -1);
    }

    private bool TakeMirror(byte[] word, BaseCard?[] taken)
    {
        // A mirror repeats the letter before it, so BALL gives place 3. The search starts at 1,
        // which leaves 0 to mean that no free doubled letter was found.
        var place = Enumerable.Range(1, word.Length - 1).FirstOrDefault(i => taken[i] == null && word[i] == word[i - 1]);
        if (place == 0 || mirrors.Count == 0)
            return false;
        taken[place] = mirrors[0];
        return true;
    }
}
