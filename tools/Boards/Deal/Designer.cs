using MainGame;

namespace Cardwise.Boards;

/// <summary>Designs one board: fills its shape with letters, backwards from a solution.</summary>
internal sealed class Designer(Order order, WordPool pool, Random random)
{
    private const int Tries = 60;
    private const int MostMultipliers = 3;

    /// <summary>When free cards take up more of its corners nobody sees what the figure is.</summary>
    private const double MostFill = 0.88;

    /// <summary>Where there are multiplier cards the letters alone need not earn the whole score, so they can be cheap ones.</summary>
    private const double ShareOfLetters = 0.85;

    private readonly Wish wish = order.Wish;
    private readonly Recipe recipe = order.Recipe;
    private readonly List<ILookup<int, Word>> choices = pool.ForBoard(order.Place, order.Wish.FirstLevel);
    private readonly Lesson lesson = Lesson.For(order.Wish, pool);

    /// <returns>Null when the dice found no board on this shape that gives all that is wished for.</returns>
    public Board? Design()
    {
        if (Charms.Place(order.Shape, recipe.FreeCards) is not var (shape, charms))
            return null;
        if (shape.Spots.Length > order.Shape.Spots.Length && shape.Fill > MostFill)
            return null;
        List<Word> settled = lesson.FirstWord is { } word ? [word] : [];
        var last = charms[recipe.Charms..];
        var cards = Enumerable.Range(0, shape.Spots.Length).Except(charms[..recipe.Charms]).ToList();
        var lengths = StepLengths.For(wish, recipe, settled, cards.Count);
        for (var i = 0; i < Tries; i++)
        {
            var course = Course.Find(shape, cards, lengths, FirstStep(shape), last, random);
            if (course != null && Fill(new StackPlan(shape, course, charms[..recipe.Charms], settled), last) is { } board)
                return board;
        }

        return null;
    }

    /// <summary>The top layer, and what its word needs from below, when a lesson leads through it.</summary>
    private int[] FirstStep(Shape shape)
    {
        if (lesson.Top.Length == 0)
            return [];
        var top = TopLayer(shape);
        var below = Enumerable.Range(0, shape.Spots.Length).Where(i => shape.Above[i].Length == 0).Except(top);
        return [.. top, .. below.Take(lesson.FirstWord!.Length - top.Count)];
    }

    private static List<int> TopLayer(Shape shape) =>
        [.. shape.Spots.Index().Where(s => s.Item.Layer == shape.Layers).OrderBy(s => s.Item.X).Select(s => s.Index)];

    private Board? Fill(StackPlan plan, List<int> last)
    {
        var settled = plan.Settled;
        if (!recipe.Stacks.All(s => s.Plan(plan, random)))
            return null;
        foreach (var (letter, card) in lesson.Top.Zip(TopLayer(plan.Shape)))
            plan.Needs[0].Own.Add((letter, card));
        if (lesson.SpareLock && !SpareLock.Plan(plan, last[0]))
            return null;
        var score = (int)((recipe.Factor > 0 ? ShareOfLetters : 1) * wish.Score) - settled.Sum(w => w.Value);
        var words = WordChooser.Choose(plan.Needs[settled.Count..], choices, pool, settled, score, random);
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
            board.Solution.Add(Speller.Spell(word, plan.Course.Steps[step], plan.Needs[step], plan.Course.Seen, random));
        if (lesson.Top.Length == 0)
            LetterSpread.Improve(board, random);
        return Decorate(board) ? board : null;
    }

    private bool Decorate(Board board)
    {
        if (!recipe.Decorations.All(d => d.Place(board, random)))
            return false;
        for (var i = 0; i < MostMultipliers && board.Score < wish.Score && recipe.Factor > 0; i++)
            new Multiplier(recipe.Factor, wish.Grade > 0).Place(board, random);
        board.Finish();
        return board.Score >= wish.Score;
    }
}
