/*
 * Searches depth first for the word with the greatest appeal on the given board. The constructor
 * turns the cards into Choices that know what they cover; Continue picks a free one, Lay matches
 * its letter to the dictionary tree, and Descend takes it, goes on and puts it back. Weigh rates
 * each complete word and keeps the best. They share one tray and one budget of steps, so every
 * Take needs its PutBack before the next card is tried.
 */
namespace MainGame.Playing;

/// <summary>
/// Looks for a good word on a board with an empty tray, also among the cards that the word itself uncovers. It knows the kinds
/// only well enough to search quickly: what it finds is tried on the real rules.
/// </summary>
internal sealed class WordFinder
{
    private const int StepsPerFirstCard = 500;

    /// <summary>With so few cards left it matters which of two equal ones is taken.</summary>
    private const int EndGame = 10;

    private readonly Random random;
    private readonly List<Choice> choices;
    private readonly List<Choice> tray = [];
    private readonly int left;
    /// <summary>
    /// Tries left for the current first card, counted down at every depth. Continue refills it
    /// while the tray is empty, so no first card uses up the share of the next.
    /// </summary>
    private int steps;
    private double bestAppeal = double.MinValue;
    private int[]? best;

    private WordFinder(LevelBoard board, Random random)
    {
        this.random = random;
        left = board.Grid.GetRemainCardCount();
        // The index is taken before cleared cards are dropped, so a place still counts within
        // GetAllItems.
        choices = [.. board.Grid.GetAllItems().Index().Where(card => !card.Item.cleared).Select(card => new Choice(card.Item, card.Index))];
        foreach (var upper in choices)
        {
            foreach (var lower in choices.Where(lower => LiesOver(upper.Card.data, lower.Card.data))) upper.Cover(lower);
            if (upper.Card is MagnetCard magnet) upper.Partner = choices.Find(other => magnet.IsBro(other.Card));
        }
        var pile = Enumerable.Reverse(board.Extra.rightCardStack).Select(card => new Choice(card, BoardCopy.Pile)).ToList();
        foreach (var (upper, lower) in pile.Zip(pile.Skip(1))) upper.Cover(lower);
        choices.AddRange(pile);
        // Comes after the covers are counted, so that a card dropped here still counts as a cover
        // on those beneath it.
        choices.RemoveAll(choice => !choice.Card.unlock || !HasLetter(choice.Card));
        // An ordinary card of score 4 over two others is worth 4 + 1 + 1 = 6, and chance adds less
        // than 2. As the budget may run out, the sort below lets worthy cards be tried first.
        foreach (var choice in choices) choice.Worth = WorthOf(choice) + 2 * random.NextDouble();
        choices.Sort((one, other) => other.Worth.CompareTo(one.Worth));
    }

    /// <summary>The places of the word's cards; null when there is none. Chance has a say, so that a second look finds another.</summary>
    public static int[]? Find(LevelBoard board, WordTree dictionary, Random random)
    {
        var finder = new WordFinder(board, random);
        finder.Continue(dictionary, "");
        return finder.best;
    }

    /// <summary>Some cards get their letter only when they are first seen.</summary>
    private static bool HasLetter(BaseCard card) =>
        card.data.IsMirror || card.data.word.Length > 0 && (card.rule3Showed || card.data.IsWild || card is not (SlotCard or { data.rule: LetterRule.Balance }));

    /// <summary>
    /// Any higher layer counts, not just the next: under overlapping cards of layers 3 and 2, one
    /// of layer 1 has two covers and waits for both.
    /// </summary>
    private static bool LiesOver(CardData upper, CardData lower) =>
        upper.layer > lower.layer && GridHelper.AreRectanglesOverlapping(upper.posX, upper.posY, lower.posX, lower.posY);

    /// <summary>Rare letters and awkward kinds go first; vowels and wild cards are kept for the end.</summary>
    private static double WorthOf(Choice choice) => choice.Card switch
    {
        { isExtra: true } or { IsEndless: true } => -1,
        { data.IsWild: true } => -4,
        MagnetCard or HeartCard or HeadCard or KeyCard or ShutterCard or SorceryCard or { data.IsMirror: true } => 6 + choice.Card.score,
        _ => choice.Card.score + (choice.Card.score > 1 ? 1 : -1) + 0.5 * choice.Below.Count,
    };

    private void Continue(WordTree tree, string last)
    {
        if (tree.IsWord) Weigh();
        if (tray.Count == VantleSelectGrid.Slots) return;
        var plainLetters = 0L;
        foreach (var choice in choices)
        {
            if (!choice.IsFree) continue;
            if (tray.Count == 0) steps = left > EndGame ? StepsPerFirstCard : 10 * StepsPerFirstCard;
            if (steps <= 0) return;
            // A mirror repeats the letter before it, so it cannot begin a word; a HeadCard can do
            // nothing else.
            if (tray.Count == 0 ? choice.Card.data.IsMirror : choice.Card is HeadCard) continue;
            // Equal letters lead to the same words, so only the first free one is tried at this
            // depth, which is the worthiest thanks to the sort.
            if (left > EndGame && choice.Card is NormalCard)
            {
                var letter = 1L << choice.Letter[0];
                if ((plainLetters & letter) != 0) continue;
                plainLetters |= letter;
            }
            if (choice.Card is not MagnetCard) Lay(choice, tree, last, null);
            else if (choice.Partner is { IsFree: true } partner && tray.Count + 2 <= VantleSelectGrid.Slots) Lay(choice, tree, last, partner);
        }
    }

    /// <summary>
    /// The follower is a magnet's partner, laid straight after it. Nothing is weighed between the
    /// two, so no word ends on the magnet alone.
    /// </summary>
    private void Lay(Choice choice, WordTree tree, string last, Choice? follower)
    {
        var letter = choice.Card.data.IsMirror ? last : choice.Letter;
        if (letter != CardData.Wild)
        {
            if (tree.After(letter) is { } next) Descend(choice, next, letter, follower);
            return;
        }
        // A wild card tries each letter that can follow, and hands on the one it stands for, which
        // a mirror after it then repeats.
        for (var i = 0; i < tree.Branches.Length && steps > 0; i++) Descend(choice, tree.Branches[i], tree.LetterOf(i), follower);
    }

    private void Descend(Choice choice, WordTree tree, string letter, Choice? follower)
    {
        steps--;
        tray.Add(choice);
        choice.Take();
        if (follower == null) Continue(tree, letter);
        else Lay(follower, tree, letter, null);
        choice.PutBack();
        tray.RemoveAt(tray.Count - 1);
    }

    private void Weigh()
    {
        var hearts = tray.Count(choice => choice.Card is HeartCard);
        if (hearts is not (0 or 2) || tray.TrueForAll(choice => choice.Card.IsEndless)) return;
        // A card with copies left stays on the board, and one used twice in the word counts once.
        var rest = left - tray.Distinct().Count(choice => choice.IsGone && !choice.Card.isExtra);
        // Clearing the board outweighs everything; leaving a single card is punished. Worths of 12
        // in a word of six cards give 18, which becomes 1018 with no card left and -12 with one.
        var appeal = tray.Sum(choice => choice.Worth) + tray.Count + rest switch
        {
            0 => 1000,
            1 => -30,
            < EndGame => 25 * random.NextDouble(),
            _ => 4 * random.NextDouble(),
        };
        if (appeal > bestAppeal) (bestAppeal, best) = (appeal, [.. tray.Select(choice => choice.Place)]);
    }

    /// <summary>A card while words are tried out.</summary>
    private sealed class Choice(BaseCard card, int place)
    {
        private int copies = card.remain;
        private int covers;

        public BaseCard Card => card;

        public int Place => place;

        public string Letter { get; } = card.data.word;

        public List<Choice> Below { get; } = [];

        public Choice? Partner { get; set; }

        public double Worth { get; set; }

        public bool IsFree => covers == 0 && copies > 0;

        public bool IsGone => copies == 0;

        public void Cover(Choice lower)
        {
            Below.Add(lower);
            lower.covers++;
        }

        public void Take()
        {
            // Only the last copy uncovers what lies below: with two copies, the first Take changes
            // no covers. PutBack mirrors this exactly.
            if (--copies == 0) Below.ForEach(static lower => lower.covers--);
        }

        public void PutBack()
        {
            if (copies++ == 0) Below.ForEach(static lower => lower.covers++);
        }
    }
}
