using MainGame;

namespace Cardwise.Boards;

/// <summary>The cards that a player can take now, and how they can spell a word.</summary>
internal sealed class Hand
{
    /// <summary>26 letters, "QU", "Ç" and the wild letter.</summary>
    public const int Kinds = 29;
    private const int Qu = 26;
    private const int Cedilla = 27;
    private const int Wild = 28;

    private readonly List<BaseCard> cards;
    private readonly List<BaseCard> mirrors;

    /// <summary>The face-up cards of the extra pile, the top one first: each lies free once those before it are taken.</summary>
    private readonly List<BaseCard> waste;
    private readonly Func<BaseCard, int> depth;
    private readonly int[] counts = new int[Kinds];
    private readonly int letters;

    /// <param name="depth">How many cards lie on each other under a card.</param>
    public Hand(LevelBoard level, Func<BaseCard, int> depth)
    {
        this.depth = depth;
        cards = level.GetPlayable().FindAll(c => !c.isExtra);
        waste = [.. Enumerable.Reverse(level.Extra.rightCardStack)];
        mirrors = level.Grid.GetCurUnClearedCard()
            .FindAll(c => c is { unlock: true, data.IsMirror: true } && level.Grid.ItemCanShow(c));
        foreach (var card in cards.Concat(waste))
        {
            counts[KindOf(card.data.word)] += Math.Min(card.remain, VantleSelectGrid.Slots);
            letters |= 1 << KindOf(card.data.word);
        }
    }

    public static int KindOf(string card) => card switch
    {
        "QU" => Qu,
        "Ç" => Cedilla,
        CardData.Wild => Wild,
        _ => card[0] - 'A',
    };

    /// <summary>A quick look at the letters alone.</summary>
    public bool MaySpell(KnownWord word)
    {
        if ((word.Letters & ~letters) != 0 && counts[Wild] == 0)
            return false;
        var jokers = counts[Wild] + (mirrors.Count > 0 ? 1 : 0);
        for (var i = 0; i < Wild && jokers >= 0; i++)
            jokers -= Math.Max(0, word.Counts[i] - counts[i]);
        return jokers >= 0;
    }

    /// <summary>The cards that spell the word, special ones first; null when they cannot.</summary>
    public BaseCard[]? Spell(KnownWord word) =>
        Take(word.Word, true, false) ?? Take(word.Word, false, false) ?? Take(word.Word, false, true);

    private BaseCard[]? Take(Word word, bool withPairs, bool wasteFirst)
    {
        var taken = new BaseCard?[word.Length];
        if (withPairs && !TakeMagnets(word, taken) & !TakeHearts(word, taken) & !TakeMirror(word, taken))
            return null;
        var top = 0;
        for (var i = 0; i < word.Length; i++)
        {
            if (taken[i] != null)
                continue;
            var fromWaste = top < waste.Count && Fits(waste[top], word.Cards[i]) ? waste[top] : null;
            var fromBoard = fromWaste != null && wasteFirst ? null : Best(word.Cards[i], i, taken);
            taken[i] = fromBoard ?? fromWaste;
            if (taken[i] == null)
                return null;
            if (fromBoard == null)
                top++;
        }

        return taken.All(c => c is GoldenCard) || taken.All(c => c is SilverCard) ? null : [.. taken.Select(c => c!)];
    }

    /// <summary>Whether one word could clear what this one leaves on the board, with the open cards of the pile to help.</summary>
    public bool CanFinishAfter(BaseCard[] word, List<KnownWord> vocabulary)
    {
        var board = new int[Kinds];
        var pile = new int[Kinds];
        var needed = 0;
        foreach (var card in cards.Except(word))
        {
            board[KindOf(card.data.word)]++;
            needed |= 1 << KindOf(card.data.word);
        }

        foreach (var card in waste.Except(word))
            pile[KindOf(card.data.word)]++;
        foreach (var known in vocabulary)
        {
            if ((known.Letters & needed) == needed && Finishes(known.Counts, board, pile))
                return true;
        }

        return false;
    }

    private static bool Finishes(byte[] word, int[] board, int[] pile)
    {
        for (var i = 0; i < Kinds; i++)
        {
            if (word[i] < board[i] || word[i] > board[i] + pile[i])
                return false;
        }

        return true;
    }

    private static bool Fits(BaseCard card, string letter) => card.data.word == letter || card.data.IsWild;

    private BaseCard? Best(string letter, int place, BaseCard?[] taken)
    {
        BaseCard? best = null;
        foreach (var card in cards)
        {
            var isSingle = card is not (MagnetCard or HeartCard) && (card is not HeadCard || place == 0);
            if (!isSingle || !Fits(card, letter) || taken.Count(t => t == card) >= card.remain)
                continue;
            if (best == null || Order(card) < Order(best))
                best = card;
        }

        return best;

        // Of equal cards the one on the highest pile.
        int Order(BaseCard card) => 20 * card.GetOrder() + (card.data.IsWild ? 1000 : 0) - depth(card);
    }

    private bool TakeMagnets(Word word, BaseCard?[] taken)
    {
        foreach (var magnet in cards.OfType<MagnetCard>())
        {
            var partner = cards.Find(magnet.IsBro);
            for (var i = 0; partner != null && i + 1 < word.Length; i++)
            {
                if (word.Cards[i] != magnet.data.word || word.Cards[i + 1] != partner.data.word)
                    continue;
                (taken[i], taken[i + 1]) = (magnet, partner);
                return true;
            }
        }

        return false;
    }

    private bool TakeHearts(Word word, BaseCard?[] taken)
    {
        var hearts = cards.FindAll(c => c is HeartCard);
        foreach (var one in hearts)
        {
            foreach (var two in hearts.SkipWhile(h => h != one).Skip(1))
            {
                var first = Place(one, -1);
                var second = first < 0 ? -1 : Place(two, first);
                if (second < 0)
                    continue;
                (taken[first], taken[second]) = (one, two);
                return true;
            }
        }

        return false;

        int Place(BaseCard heart, int other) => Enumerable.Range(0, word.Length)
            .FirstOrDefault(i => i != other && taken[i] == null && word.Cards[i] == heart.data.word, -1);
    }

    private bool TakeMirror(Word word, BaseCard?[] taken)
    {
        var place = Enumerable.Range(1, word.Length - 1)
            .FirstOrDefault(i => taken[i] == null && word.Cards[i] == word.Cards[i - 1]);
        if (place == 0 || mirrors.Count == 0)
            return false;
        taken[place] = mirrors[0];
        return true;
    }
}
