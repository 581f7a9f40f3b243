using MainGame;

namespace Cardwise.Boards;

/// <summary>Designs the board of one wish: fills a shape with letters, backwards from a solution.</summary>
sealed class Designer(Wish wish, int place, WordPool pool, Recipe recipe, Random random)
{
    /// <summary>What an average letter of a common word is worth.</summary>
    const double PointsOfLetter = 2.15;
    const int Tries = 60;
    const int MostMultipliers = 3;

    readonly Lesson lesson = Lesson.For(wish, pool);

    /// <returns>Null when the dice found no board on this figure that gives all that is wished for.</returns>
    public Board? Design(Shape figure)
    {
        if (FirstBoard.IsWished(wish))
            return FirstBoard.Design(wish, pool, random);
        if (Charms.Add(figure, recipe.FreeCards) is not var (shape, charms))
            return null;
        if (wish.IsDrawn)
            return Drawn(shape);
        var settled = SettledWords();
        var last = charms[recipe.Charms..];
        var cards = Enumerable.Range(0, shape.Spots.Length).Except(charms[..recipe.Charms]).ToList();
        var lengths = Lengths(settled, cards.Count);
        for (var i = 0; i < Tries; i++)
        {
            var course = Course.Find(shape, cards, lengths, FirstStep(shape), last, random);
            if (course != null && Fill(new StackPlan(shape, course, charms[..recipe.Charms], settled), last) is { } board)
                return wish.HasLetters ? board : board.WithoutLetters();
        }

        return null;
    }

    /// <summary>A board whose letters the game draws when it deals.</summary>
    Board Drawn(Shape shape)
    {
        var board = new Board(wish.Name, shape, null) { LetterRule = LetterRule.Random };
        board.Finish();
        return board;
    }

    /// <summary>The words that the level's row names, as far as players can submit them.</summary>
    List<Word> SettledWords()
    {
        if (!wish.HasLetters)
            return [];
        var words = wish.Words.Select(w => pool.Make(w)).ToList();
        if (lesson.FirstWord != null)
            words[0] = lesson.FirstWord;
        words = words.FindAll(w => pool.IsWord(w.Text));
        if (lesson.Top.Length > 0)
            return words;
        var order = words.ToArray();
        random.Shuffle(order);
        return [.. order];
    }

    StepLengths Lengths(List<Word> settled, int cards)
    {
        if (!wish.HasLetters)
            return new StepLengths();
        var most = wish.Find(GoalKind.Submits)?.Count ?? int.MaxValue;
        var average = Math.Max(1 + wish.Score / (PointsOfLetter * cards), cards / (most - 0.5));
        var first = settled.Index().Select(w => w.Item.Length - recipe.Stacks.OfType<TwinLetter>().Count(t => t.Word == w.Item.Text));
        return new StepLengths
        {
            First = [.. first, .. Precious.FirstSteps([.. recipe.Stacks.OfType<Precious>()], average)],
            Average = average,
            Long = [.. wish.Goals.Where(g => g.Kind is GoalKind.Words or GoalKind.HeadWords).Select(g => (g.Length, g.Count))],
            MostSteps = most,
        };
    }

    /// <summary>The top layer, and what its word needs from below, when a lesson leads through it.</summary>
    int[] FirstStep(Shape shape)
    {
        if (lesson.Top.Length == 0)
            return [];
        var top = TopLayer(shape);
        var below = Enumerable.Range(0, shape.Spots.Length).Where(i => shape.Above[i].Length == 0).Except(top);
        return [.. top, .. below.Take(lesson.FirstWord!.Length - top.Count)];
    }

    static List<int> TopLayer(Shape shape) =>
        [.. Enumerable.Range(0, shape.Spots.Length).Where(i => shape.Spots[i].Layer == shape.Layers).OrderBy(i => shape.Spots[i].X)];

    Board? Fill(StackPlan plan, List<int> last)
    {
        var settled = plan.Settled;
        if (!recipe.Stacks.All(s => s.Plan(plan, random)))
            return null;
        foreach (var (letter, card) in lesson.Top.Zip(TopLayer(plan.Shape)))
            plan.Needs[0].Own.Add((letter, card));
        if (lesson.SpareLock && !SpareLock.Plan(plan, last[0]))
            return null;
        var words = WordChooser.Choose(
            plan.Needs[settled.Count..], pool.ForBoard(place, wish.FirstLevel), pool, settled, wish.Score - settled.Sum(w => w.Value), random);
        if (words == null)
            return null;

        var board = new Board(wish.Name, plan.Shape, plan.Course);
        board.PileLetters.AddRange(lesson.PileLetters);
        foreach (var (card, kind, text, letter) in plan.Cards)
        {
            board.Turn(card, kind, text);
            board.Cards[card].Letter = letter;
        }

        foreach (var (step, word) in settled.Concat(words).Index())
            board.Solution.Add(Speller.Spell(word, plan.Course.Steps[step], plan.Needs[step], random));
        if (lesson.Top.Length == 0)
            LetterSpread.Improve(board, random);
        return Decorate(board) ? board : null;
    }

    bool Decorate(Board board)
    {
        if (!recipe.Decorations.All(d => d.Place(board, random)))
            return false;
        for (var i = 0; i < MostMultipliers && board.Score < wish.Score && recipe.Factor > 0; i++)
            new Multiplier(recipe.Factor).Place(board, random);
        board.Finish();
        return board.Score >= wish.Score || !wish.HasLetters;
    }
}
