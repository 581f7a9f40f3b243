namespace MainGame;

/// <summary>New letters for the cards on the board: by the shuffle booster and after a gloves card.</summary>
public static class BoardShuffle
{
    private const int CardsForWild = 5;

    /// <summary>Cards of one score can stand for each other. The more often a letter is given, the rarer it gets.</summary>
    private static readonly (int Score, string[] Letters)[] ScoreTiers =
    [
        (1, ["A", "E", "I", "O"]),
        (2, ["N", "R", "S", "T"]),
        (3, ["C", "D", "H", "L", "M", "U"]),
        (4, ["B", "F", "G", "P", "Y"]),
        (5, ["K", "V", "W"]),
        (8, ["J", "X"]),
    ];

    /// <summary>Some card would get a new letter from <see cref="Shuffle"/>.</summary>
    public static bool CanShuffle(this VantleGrid grid) => GetShuffledCards(grid).Exists(card => !card.data.IsWild && !card.data.IsMirror);

    /// <summary>The shuffle booster. Golden and silver cards, mirrors and wild letters stay as they are.</summary>
    /// <param name="designed">The lesson's form: the letters of this deal instead of new ones.</param>
    public static void Shuffle(this VantleGrid grid, GridData? designed = null)
    {
        var cards = GetShuffledCards(grid);
        grid.View.BoardShuffled(cards);
        cards.RemoveAll(card => card.data.IsWild);
        foreach (var slot in cards.OfType<SlotCard>()) slot.data.typeExtra = "";
        if (designed == null) GiveNewLetters(grid, cards);
        else GiveLettersOf(designed, cards);
        grid.RefreshAllItem();
    }

    /// <summary>The rule of the gloves card: every card that the player can take gets another letter of the same score.</summary>
    public static void GlovesShuffle(this VantleGrid grid)
    {
        var cards = grid.GetMagicCards();
        var tiers = ScoreTiers.ToDictionary(
            tier => tier.Score, tier => (tier.Letters.ToList(), Enumerable.Repeat(2048f, tier.Letters.Length).ToList()));
        grid.View.GlovesUsed(cards);
        foreach (var card in cards) card.SetWord(grid.Services.Words.GetWordByScore(card.data.word, tiers));
    }

    private static List<BaseCard> GetShuffledCards(VantleGrid grid) => grid.GetCurUnClearedCard().FindAll(card => !card.selected && !card.IsEndless);

    private static void GiveLettersOf(GridData designed, List<BaseCard> cards)
    {
        // Cards of boards without letters have no numbers, so they go by their places.
        var letters = designed.data.ToDictionary(PlaceOf, data => data.word);
        foreach (var card in cards)
            if (letters.GetValueOrDefault(PlaceOf(card.data)) is { Length: > 0 } letter)
                card.SetWord(letter);

        static (int, float, float) PlaceOf(CardData card) => (card.layer, card.posX, card.posY);
    }

    /// <summary>
    /// A third of the cards gets letters that balance the others, which come first. Where there are enough plain cards one
    /// of them becomes wild.
    /// </summary>
    private static void GiveNewLetters(VantleGrid grid, List<BaseCard> cards)
    {
        var random = grid.Services.Random;
        var letters = cards.FindAll(card => !card.data.IsMirror);
        var balancing = letters[..((letters.Count + 2) / 3)];
        foreach (var card in letters[balancing.Count..]) Settle(card, LetterRule.Difficulty, grid.Letters.GetRule4Word());

        var plain = letters.FindAll(card => card.data.cardType is CardType.Normal or CardType.Key);
        if (plain.Count >= CardsForWild)
        {
            var wild = random.Pick(plain);
            wild.SetWord(CardData.Wild);
            balancing.Remove(wild);
        }

        foreach (var card in balancing)
        {
            card.data.rule = LetterRule.Balance;
            card.rule3Showed = false;
            // A closed seal shows its letter as soon as nothing covers it, and opens with the same one.
            if (card is SealCard || grid.ItemCanShowByRule(card, true, false))
                Settle(card, LetterRule.Balance, grid.Letters.GetRule3Word(ignoreExtra: false));
        }

        foreach (var pair in letters.OfType<MagnetCard>().GroupBy(card => card.data.typeExtra).Where(pair => pair.Count() == 2))
        {
            var pairLetters = grid.Services.Tables.MagnetLetters.GetRandomMagetGroup(random);
            foreach (var (card, letter) in pair.Zip(pairLetters)) Settle(card, card.data.rule, letter);
        }
    }

    private static void Settle(BaseCard card, int rule, string letter)
    {
        card.data.rule = rule;
        card.rule3Showed = true;
        card.SetWord(letter);
    }
}
