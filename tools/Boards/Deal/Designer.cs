using MainGame;

namespace Cardwise.Boards;

/// <summary>Fills a shape with letters, backwards from a solution.</summary>
sealed class Designer(WordPool pool)
{
    /// <summary>What an average letter of a common word is worth.</summary>
    const double PointsOfLetter = 2.15;
    const int CourseTries = 60;
    const int MostMultipliers = 3;

    /// <param name="place">The board's place in the order of play.</param>
    /// <returns>Null when the dice found no board that gives all that is wished for.</returns>
    public Board? Design(Wish wish, int place, Shape figure, Recipe recipe, Random random)
    {
        var extra = recipe.Charms + (recipe.Gloves ? 1 : 0);
        if (Charms.Add(figure, extra) is not var (shape, charms))
            return null;
        var gloves = recipe.Gloves ? charms[^1..] : [];
        var toClear = Enumerable.Range(0, shape.Spots.Length).Except(charms.Except(gloves)).ToList();
        var fixedWords = wish.Words.Select(w => pool.Make(w)).ToList();
        var lengths = Lengths(wish, fixedWords, toClear.Count);
        for (var i = 0; i < CourseTries; i++)
        {
            if (Course.Find(shape, toClear, lengths, gloves, random) is { } course
                && Fill(wish, place, shape, course, [.. charms.Except(gloves)], fixedWords, recipe, random) is { } board)
                return board;
        }

        return null;
    }

    static StepLengths Lengths(Wish wish, List<Word> fixedWords, int cards)
    {
        var words = wish.Find(GoalKind.Words) ?? wish.Find(GoalKind.HeadWords);
        var most = wish.Find(GoalKind.Submits)?.Count ?? int.MaxValue;
        return new StepLengths
        {
            First = [.. fixedWords.Select(w => w.Length)],
            Average = Math.Max(1 + wish.Score / (PointsOfLetter * cards), cards / (most - 0.5)),
            Long = words?.Length ?? 0,
            LongSteps = words?.Count ?? 0,
            MostSteps = most,
        };
    }

    Board? Fill(Wish wish, int place, Shape shape, Course course, List<int> charms, List<Word> fixedWords, Recipe recipe, Random random)
    {
        var plan = new StackPlan(shape, course, charms);
        if (!recipe.Stacks.All(s => s.Plan(plan, random)))
            return null;
        var rest = plan.Needs[fixedWords.Count..];
        var words = WordChooser.Choose(rest, pool, place, wish.Score - fixedWords.Sum(w => w.Value), random);
        if (words == null)
            return null;

        var board = new Board(wish.Name, shape, course);
        foreach (var (card, kind, text, letter) in plan.Cards)
        {
            board.Turn(card, kind, text);
            board.Cards[card].Letter = letter;
        }

        foreach (var (step, word) in fixedWords.Concat(words).Index())
            board.Solution.Add(Spell(word, course.Steps[step], plan.Needs[step], random));
        LetterSpread.Improve(board, random);
        if (!recipe.Decorations.All(d => d.Place(board, random)))
            return null;
        for (var i = 0; i < MostMultipliers && board.Score < wish.Score && recipe.Factor > 0; i++)
            new Multiplier(recipe.Factor).Place(board, random);
        if (board.Score < wish.Score)
            return null;
        foreach (var play in board.Solution)
            foreach (var (letter, tap) in play.Word.Cards.Zip(play.Taps))
                board.Cards[tap.Card].Letter = letter;
        board.Number();
        return board;
    }

    /// <summary>Gives the letters of a word to the cards of its step.</summary>
    static Play Spell(Word word, int[] cards, Need need, Random random)
    {
        var taps = new Tap?[word.Length];
        foreach (var (letter, source) in need.Copies)
            taps[LastFree(letter)] = new Tap(source, true);
        foreach (var (letter, card) in need.Own)
            taps[LastFree(letter)] = new Tap(card, false);
        var others = cards.Except(need.Own.Select(o => o.Card)).ToArray();
        random.Shuffle(others);
        var next = 0;
        return new Play(word, [.. taps.Select(t => t ?? new Tap(others[next++], false))]);

        int LastFree(string letter) => Enumerable.Range(0, word.Length).Last(i => taps[i] == null && word.Cards[i] == letter);
    }
}
