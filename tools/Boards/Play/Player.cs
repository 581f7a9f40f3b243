using MainGame;

namespace Cardwise.Boards;

/// <summary>Plays a board by a habit, and turns a card of the extra pile over when no word comes to mind. No boosters, no coins.</summary>
internal sealed class Player(Habit habit, Lexicon lexicon, Func<BaseCard, int> depth, Random random)
{
    private const int PointsOfStockCard = 5;

    /// <summary>How likely a word of the topic that a quest asks for comes to mind.</summary>
    private const double NoticedWhenSought = 0.7;

    /// <summary>So many points of a quest are as good as one more letter.</summary>
    private const double QuestPointsOfLetter = 15;

    private readonly Vocabulary vocabulary = habit.WordsOf(lexicon);

    /// <summary>Those of a daily challenge.</summary>
    public QuestRun? Quests { get; init; }

    public GameResult Play(LevelBoard level)
    {
        var best = 0;
        while (!level.IsWon)
        {
            if (Look(level) is { } word)
            {
                foreach (var card in word.Where(c => !c.selected))
                    level.Tap(card);
                var before = level.Score;
                Quests?.Count(Laid.InTray(level.Grid));
                if (!level.Submit(said => said.Contains(CardData.Wild) || lexicon.IsWord(said)))
                    throw new InvalidOperationException($"{level.Grid.GetSelectWord().word} is refused");
                best = Math.Max(best, level.Score - before);
            }
            else if (!level.Extra.Next())
            {
                return new GameResult(false, level.Score, best);
            }
        }

        var bonus = PointsOfStockCard * level.Extra.leftCardStack.Count + (Quests?.Earned ?? 0);
        return new GameResult(true, level.Score + bonus, best);
    }

    /// <summary>The longest of the words that he compares, or one that helps with a quest; null when he sees none.</summary>
    private BaseCard[]? Look(LevelBoard level)
    {
        var hand = new Hand(level, depth);
        var words = hand.Find(vocabulary);
        var sought = Quests == null ? [] : words.FindAll(w => Quests.Current.Topic.Contains(vocabulary.TextOf(w)) && random.NextDouble() < NoticedWhenSought);
        (BaseCard[]? Cards, double Appeal) best = (null, 0);
        var seen = 0;
        foreach (var word in sought.Concat(habit.Prefer(words, vocabulary, level.Extra.leftCardStack.Count == 0, random)))
        {
            if (hand.Spell(vocabulary.CardsOf(word)) is not { } cards)
                continue;
            var appeal = cards.Length + (Quests?.Worth(Lay(word, cards)) ?? 0) / QuestPointsOfLetter;
            if (appeal > best.Appeal)
                best = (cards, appeal);
            if (++seen == habit.Compares)
                break;
        }

        return best.Cards;
    }

    private Laid Lay(int word, BaseCard[] cards) => new(
        vocabulary.TextOf(word), cards.Length, cards.Count(c => c is GoldenCard), cards.Sum(c => c.score) * (cards.Length - 1));
}
