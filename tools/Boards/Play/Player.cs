using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// A player like most: knows the common words, sees the short ones sooner than the long ones, takes the best that comes to
/// mind and turns a card of the extra pile over when nothing does. No boosters, no coins.
/// </summary>
internal sealed class Player(List<KnownWord> vocabulary, Func<string, bool> isWord, Func<BaseCard, int> depth, Random random)
{
    private const int PointsOfStockCard = 5;
    private const int Looks = 5;
    private const int PointsOfUncovering = 3;
    private const int PointsOfVowel = 3;

    /// <summary>With so few cards left the player starts to plan.</summary>
    private const int EndGame = 7;

    /// <summary>How likely a word of so many cards comes to mind at the first look.</summary>
    private static readonly double[] Noticed = [0, 0, 0.3, 0.5, 0.35, 0.2, 0.1, 0.045, 0.02, 0.01];

    /// <summary>How likely a word of the topic that a quest asks for does.</summary>
    private const double NoticedWhenSought = 0.7;

    /// <summary>Those of a daily challenge.</summary>
    public QuestRun? Quests { get; init; }

    public GameResult Play(LevelBoard level)
    {
        var (words, letters) = (0, 0);
        while (!level.IsWon)
        {
            if (Look(level) is { } word)
            {
                foreach (var card in word.Where(c => !c.selected))
                    level.Tap(card);
                words++;
                letters += level.Grid.selectCards.Count;
                Quests?.Count(Laid.InTray(level.Grid));
                if (!level.Submit(said => said.Contains(CardData.Wild) || isWord(said)))
                    throw new InvalidOperationException($"{level.Grid.GetSelectWord().word} is refused");
            }
            else if (!level.Extra.Next())
            {
                return new GameResult(false, level.Score, words, letters);
            }
        }

        var bonus = PointsOfStockCard * level.Extra.leftCardStack.Count + (Quests?.Earned ?? 0);
        return new GameResult(true, level.Score + bonus, words, letters);
    }

    /// <summary>The best word that comes to mind. With an empty stock the player looks until there is none.</summary>
    private BaseCard[]? Look(LevelBoard level)
    {
        var hand = new Hand(level, depth);
        var possible = vocabulary.FindAll(hand.MaySpell);
        var left = level.Grid.GetRemainCardCount();
        for (var look = 1; look <= Looks; look++)
        {
            var patient = look == Looks && level.Extra.leftCardStack.Count == 0;
            var seen = possible.FindAll(w => patient || random.NextDouble() < look * Chance(w.Word))
                .Select(w => (w.Word, Cards: hand.Spell(w))).Where(w => w.Cards != null).ToList();
            if (seen.Count > 0)
                return seen.MaxBy(w => Appeal(w.Word, w.Cards!, hand, left)).Cards;
        }

        return null;
    }

    private double Chance(Word word) => Quests?.Current.Topic.Contains(word.Text) == true ? NoticedWhenSought : Noticed[word.Length];

    /// <summary>Points count, and rare letters with them; near the end it counts more that the rest still makes a word.</summary>
    private double Appeal(Word word, BaseCard[] cards, Hand hand, int left)
    {
        var appeal = word.Value + 8 * random.NextDouble() + PointsOfUncovering * cards.Count(c => !c.isExtra && depth(c) > 0)
            - PointsOfVowel * cards.Count(c => "AEIOU".Contains(c.data.word[0]));
        appeal += Quests?.Worth(new Laid(word.Text, word.Length, cards.Count(c => c is GoldenCard), word.Value)) ?? 0;
        var rest = left - cards.Count(c => !c.isExtra && c.remain == 1);
        if (rest > EndGame)
            return appeal;
        if (rest == 0 || (rest > 1 && hand.CanFinishAfter(cards, vocabulary)))
            return appeal + 200;
        return appeal - (rest < 3 ? 100 : 0);
    }
}
