namespace Cardwise.Boards;

/// <summary>
/// Designs a board of the first levels, where neither pile nor booster helps out of a dead end. Many drafts are improved
/// letter by letter and word by word, and the one stays on which the fewest plays get stuck.
/// </summary>
/// <param name="met">The words of the levels before, which should not come again.</param>
internal sealed class OpeningDesigner(Wish wish, WordPool pool, List<Shape> shapes, IReadOnlySet<string> met, Random random)
{
    private const int LastLevel = 4;
    private const int Drafts = 260;
    private const int FirstChanges = 150;
    private const int Finalists = 8;
    private const int LastChanges = 1500;

    /// <summary>The cost of a board on which the longest words get stuck: more than all else together.</summary>
    private const int Trap = 20;

    private const int EasyRanks = 3000;
    private const int EasyBookRanks = 5000;
    private const int LongestWord = 7;
    private const int ProudWord = 5;
    private const int MostOwnWords = 3;
    private const int MostCards = 21;
    private const int MostOpen = 7;

    /// <summary>A board grows with its level, even where one word would earn the stars.</summary>
    private static readonly int[] LeastCards = [0, 5, 9, 11, 12];

    private readonly Anagrams anagrams = new(pool.WellKnown());

    /// <summary>Those of the books, and the commonest longer ones. None has the card with two letters.</summary>
    private readonly ILookup<int, Word> easyWords = pool.All
        .Where(word => word.IsInBook ? word.Rank < EasyBookRanks : word.Rank < EasyRanks && word.Length > Course.MinCards)
        .Where(word => word.Length == word.Text.Length && !met.Contains(word.Text)).ToLookup(word => word.Length);

    /// <summary>The words of the level's row, as far as players can submit them.</summary>
    private readonly List<Word> given = [.. wish.Words.Select(word => pool.Make(word)).Where(word => pool.IsWord(word.Text))];

    /// <summary>Through so many of them a lesson leads the player.</summary>
    private readonly int led = wish.FirstLevel == 1 ? wish.Words.Length : Lesson.LettersOnTop(wish) == null ? 0 : 1;

    public static bool IsWished(Wish wish) => wish is { FirstLevel: <= LastLevel, HasLetters: true };

    public Board Design()
    {
        var drafts = Enumerable.Range(0, int.MaxValue).Select(_ => Sketch()).OfType<Draft>().Take(Drafts);
        var finalists = drafts.Select(draft => Improve(draft, FirstChanges)).OrderBy(draft => Cost(draft)).Take(Finalists).ToList();
        return finalists.Select(draft => Improve(draft, LastChanges)).MinBy(draft => Cost(draft))!.ToBoard(wish.Name);
    }

    /// <returns>Null when the dice chose words that do not fit.</returns>
    private Draft? Sketch()
    {
        var words = given.ToList();
        for (var own = random.Next(MostOwnWords); words.Sum(word => word.Value) < wish.Target || (own > 0 && wish.FirstLevel > 1); own--)
        {
            if (Pick(random.Next(Course.MinCards, LongestWord + 1), words) is not { } word)
                return null;
            words.Add(word);
        }

        var cards = words.Sum(word => word.Length);
        if (cards < LeastCards[wish.FirstLevel] || cards > Math.Min(MostCards, given.Sum(word => word.Length) + 4 * wish.FirstLevel + 2))
            return null;
        if (given.Count == 0 && words.TrueForAll(word => word.Length < ProudWord))
            return null;
        words = [.. words.Take(led), .. words.Skip(led).OrderBy(_ => random.Next())];
        return wish.FirstLevel == 1 || random.Next(2) == 0 ? Draft.InRows(words) : OnFigure(words, cards);
    }

    private Draft? OnFigure(List<Word> words, int cards)
    {
        var fitting = shapes.FindAll(shape => shape.Spots.Length == cards && shape.Open <= MostOpen
            && (led == 0 || TopRow(shape).Length == words[0].Length));
        if (fitting.Count == 0)
            return null;
        var shape = fitting[random.Next(fitting.Count)];
        var lengths = new StepLengths { First = [.. words.Select(word => word.Length)], MostSteps = words.Count };
        var course = Course.Find(shape, Enumerable.Range(0, cards), lengths, led == 0 ? [] : TopRow(shape), [], random);
        return course == null ? null : Draft.On(shape, words, course.Steps);
    }

    /// <summary>The top layer where it is one row, as a lesson wants it.</summary>
    private static int[] TopRow(Shape shape)
    {
        var top = Enumerable.Range(0, shape.Spots.Length).Where(card => shape.Spots[card].Layer == shape.Layers).ToArray();
        return top.All(card => shape.Spots[card].Y == shape.Spots[top[0]].Y) ? top : [];
    }

    private Draft Improve(Draft draft, int changes)
    {
        var cost = Cost(draft);
        for (var i = 0; i < changes && draft.Plays.Length > led; i++)
        {
            var changed = Change(draft);
            if (Cost(changed, cost) is var lower && lower < cost)
                (draft, cost) = (changed, lower);
        }

        return draft;
    }

    /// <summary>Another word of our own in one step, or the same letters on other cards of it.</summary>
    private Draft Change(Draft draft)
    {
        var step = random.Next(led, draft.Plays.Length);
        var (word, taps) = (draft.Plays[step].Word, draft.Plays[step].Taps.ToArray());
        if (!given.Contains(word) && random.Next(3) > 0)
            word = Pick(word.Length, draft.Plays.Select(play => play.Word)) ?? word;
        else
            random.Shuffle(taps);
        return draft.With(step, new Play(word, taps));
    }

    private Word? Pick(int length, IEnumerable<Word> used)
    {
        var words = easyWords[length];
        var word = words.ElementAtOrDefault(random.Next(words.Count()));
        return used.Any(other => other.Text == word?.Text) ? null : word;
    }

    /// <param name="limit">What costs so much is of no use, so the long search is spared.</param>
    private double Cost(Draft draft, double limit = double.MaxValue)
    {
        if (draft.Plays.Sum(play => play.Word.Value) < wish.Target)
            return double.MaxValue;
        var letters = draft.Letters();
        var cost = Sum(new PlayTree(draft.Shape, letters, anagrams, onlyLongest: true), CostOfLongest);
        return cost >= Math.Min(limit, Trap) ? cost : cost + Sum(new PlayTree(draft.Shape, letters, anagrams), (outlook, _) => CostOfAll(outlook));

        // The board is met twice: with its lesson, and without it when it is dealt anew.
        double Sum(PlayTree tree, Func<Outlook, int, double> costOf)
        {
            var lesson = draft.Plays[..led];
            var afterLesson = tree.After(lesson.SelectMany(play => play.Taps).Select(tap => tap.Card));
            return costOf(tree.After([]), wish.Target) + costOf(afterLesson, wish.Target - lesson.Sum(play => play.Word.Value));
        }
    }

    /// <summary>Who takes the longest word must win, and should have all stars.</summary>
    private static double CostOfLongest(Outlook outlook, int target) =>
        outlook.AlwaysLongest > 0 ? Trap * (1 + outlook.AlwaysLongest) : outlook.LeastScore < target ? 1 : 0;

    private static double CostOfAll(Outlook outlook) => (outlook.AfterLongest > 0 ? 2 : 0) + 3 * outlook.AfterLongest + outlook.DeadEnds;
}
