namespace Cardwise.Boards;

/// <summary>
/// Designs a board of the first levels, where neither pile nor booster helps out of a dead end. Plays get stuck on what a
/// part of a word leaves behind, so our own words are mostly such as hide few others. Many drafts are improved letter by letter and
/// word by word; after each round the better ones go on, until the one is left on which no play gets stuck that begins with a
/// longest word, and as few others as can be.
/// </summary>
/// <param name="met">The words of the levels before, which should not come again.</param>
internal sealed class OpeningDesigner(Wish wish, WordPool pool, List<Shape> shapes, IReadOnlySet<string> met, Random random)
{
    private const int LastLevel = 4;
    private const int Drafts = 200;

    /// <summary>How many drafts take part in each round, and how many changes each of them tries.</summary>
    private static readonly (int Drafts, int Changes)[] Rounds = [(Drafts, 60), (30, 300), (6, 1500)];

    /// <summary>A change that costs up to this is taken at the beginning of a round, so that a draft gets out of a shallow dip.</summary>
    private const double Leeway = 0.25;

    /// <summary>The cost of a board on which the longest words get stuck: more than all else together.</summary>
    private const int Trap = 20;

    /// <summary>The cost of a board on which a play gets stuck that began with a longest word: more than all dead ends of others.</summary>
    public const int Pitfall = 3;

    /// <summary>On a good board hardly any play gets stuck.</summary>
    public const double GoodCost = 0.1;

    private const int LongestWord = 7;

    /// <summary>After the first level one longer word is a pleasure, but dead ends weigh more.</summary>
    private const int ProudWord = 5;
    private const double CostOfPride = 0.05;

    /// <summary>Few players deal the board of a lesson anew.</summary>
    private const double ShareWithoutLesson = 0.2;

    private const int MostOwnWords = 3;
    private const int MostCards = 21;
    private const int MostOpen = 7;
    private const int MostOpenInHeap = 9;

    /// <summary>A board grows with its level, even where one word would earn the stars.</summary>
    private static readonly int[] LeastCards = [0, 5, 9, 11, 12];

    private readonly PlayTree longestPlays = new(new SpellingTree(pool.WellKnown()), onlyLongest: true);
    private readonly PlayTree allPlays = new(new SpellingTree(pool.WellKnown()));
    private readonly EasyWords easyWords = new(pool, met);

    /// <summary>Those that a lesson leads the player through.</summary>
    private readonly List<Word> given = [.. wish.Words.Take(LedWords(wish)).Select(word => pool.Make(word))];

    private readonly int led = LedWords(wish);

    public static bool IsWished(Wish wish) => wish.FirstLevel <= LastLevel;

    /// <summary>Through so many words a lesson leads the player. Each lies in a layer of its own, from the top.</summary>
    public static int LedWords(Wish wish) => wish.FirstLevel == 1 ? wish.Words.Length : Lesson.LettersOnTop(wish) == null ? 0 : 1;

    /// <returns>The best board that the dice led to, and what is wrong with it.</returns>
    public (Board Board, double Cost) Design()
    {
        var drafts = Enumerable.Range(0, int.MaxValue).Select(_ => Sketch()).OfType<Draft>().Select(draft => (Draft: draft, Cost: Cost(draft)));
        foreach (var (count, changes) in Rounds)
            drafts = drafts.Take(count).Select(entry => Improve(entry.Draft, entry.Cost, changes)).OrderBy(entry => entry.Cost).ToList();
        var (best, cost) = drafts.First();
        return (best.ToBoard(wish.Name), cost);
    }

    /// <returns>Null when the dice chose words that do not fit.</returns>
    private Draft? Sketch()
    {
        var words = given.ToList();
        for (var own = Math.Min(random.Next(MostOwnWords), random.Next(MostOwnWords)); words.Sum(word => word.Value) < wish.Target || (own > 0 && wish.FirstLevel > 1); own--)
        {
            if (Pick(random.Next(Course.MinCards, LongestWord + 1), words) is not { } word)
                return null;
            words.Add(word);
        }

        var cards = words.Sum(word => word.Length);
        if (cards < LeastCards[wish.FirstLevel] || cards > Math.Min(MostCards, given.Sum(word => word.Length) + 4 * wish.FirstLevel + 2))
            return null;
        words = [.. words.Take(led), .. words.Skip(led).OrderBy(_ => random.Next())];
        return wish.FirstLevel == 1 ? Draft.InRows(words) : random.Next(5) switch
        {
            0 => Draft.InRows(words),
            1 => On(FindFigure(words, cards), words),
            _ => On(Heap.Pile(cards, led == 0 ? 0 : words[0].Length, random), words),
        };
    }

    private Shape? FindFigure(List<Word> words, int cards)
    {
        var fitting = shapes.FindAll(shape => shape.Spots.Length == cards && shape.Open <= MostOpen
            && (led == 0 || TopRow(shape).Length == words[0].Length));
        return fitting.Count == 0 ? null : fitting[random.Next(fitting.Count)];
    }

    private Draft? On(Shape? shape, List<Word> words)
    {
        if (shape == null || shape.Open > MostOpenInHeap)
            return null;
        var lengths = new StepLengths { First = [.. words.Select(word => word.Length)], MostSteps = words.Count };
        var course = Course.Find(shape, Enumerable.Range(0, shape.Spots.Length), lengths, led == 0 ? [] : TopRow(shape), [], random);
        return course == null ? null : Draft.On(shape, words, course.Steps);
    }

    /// <summary>The top layer where it is one row, as a lesson wants it.</summary>
    private static int[] TopRow(Shape shape)
    {
        var top = Enumerable.Range(0, shape.Spots.Length).Where(card => shape.Spots[card].Layer == shape.Layers).ToArray();
        return top.All(card => shape.Spots[card].Y == shape.Spots[top[0]].Y) ? top : [];
    }

    private (Draft Draft, double Cost) Improve(Draft draft, double cost, int changes)
    {
        var best = (Draft: draft, Cost: cost);
        for (var left = changes; left > 0 && best.Cost > CostOfPride && draft.Plays.Length > led; left--)
        {
            var limit = cost + Leeway * random.NextDouble() * left / changes;
            if (Change(draft) is { } changed && Cost(changed, limit) is var next && next < limit)
                (draft, cost) = (changed, next);
            if (cost < best.Cost)
                best = (draft, cost);
        }

        return best;
    }

    /// <summary>Another word of our own in one step, the same letters on other cards of it, or one of them on any other card.</summary>
    private Draft? Change(Draft draft)
    {
        var step = random.Next(led, draft.Plays.Length);
        var (word, taps) = (draft.Plays[step].Word, draft.Plays[step].Taps.ToArray());
        if (!given.Contains(word) && random.Next(4) > 0)
            return Pick(word.Length, draft.Plays.Select(play => play.Word)) is { } other ? draft.With(step, new Play(other, taps)) : null;
        random.Shuffle(taps);
        if (random.Next(3) == 0)
            return draft.With(step, new Play(word, taps));
        var partners = draft.Plays[led..].SelectMany(play => play.Taps).Where(tap => tap != taps[0])
            .Select(tap => draft.Swap(taps[0].Card, tap.Card)).OfType<Draft>().ToList();
        return partners[random.Next(partners.Count)];
    }

    private Word? Pick(int length, IEnumerable<Word> used) =>
        easyWords.Pick(length, random) is { } word && used.All(other => other.Text != word.Text) ? word : null;

    /// <param name="limit">What costs so much is of no use, so the long search is spared.</param>
    private double Cost(Draft draft, double limit = double.MaxValue)
    {
        if (draft.Plays.Sum(play => play.Word.Value) < wish.Target)
            return double.MaxValue;
        // The board is met twice: with its lesson, and without it when it is dealt anew.
        var lesson = draft.Plays[..led];
        int[] untouched = [], taught = [.. lesson.SelectMany(play => play.Taps).Select(tap => tap.Card)];
        var letters = draft.Letters();
        var longest = longestPlays.Lay(draft.Shape, letters);
        var cost = CostOfLongest(longest.After(untouched), wish.Target)
            + CostOfLongest(longest.After(taught), wish.Target - lesson.Sum(play => play.Word.Value));
        if (cost >= Math.Min(limit, Trap))
            return cost;
        var all = allPlays.Lay(draft.Shape, letters);
        var stuck = all.AfterLongest(taught);
        if (stuck > 0)
            return cost + Pitfall * (1 + stuck);
        return cost + all.After(taught).DeadEnds + ShareWithoutLesson * all.After(untouched).DeadEnds + (wish.FirstLevel == 1 || Array.Exists(draft.Plays, IsProud) ? 0 : CostOfPride);

        static bool IsProud(Play play) => play.Word.Length >= ProudWord;
    }

    /// <summary>Who takes the longest word must win, and should have all stars.</summary>
    private static double CostOfLongest(Outlook outlook, int target) =>
        outlook.AlwaysLongest > 0 ? Trap * (1 + outlook.AlwaysLongest) : outlook.LeastScore < target ? 1 : 0;
}
