using MainGame;

namespace Cardwise.Boards;

/// <summary>Makes the daily challenges of a year, in rounds like the <see cref="Workshop"/>. The same seed gives the same days.</summary>
internal sealed class Calendar(List<Shape> shapes, int seed)
{
    public const int Days = 366;

    private const int Rounds = 60;
    private const int RoundsOfWish = 4;
    private const int Versions = 12;
    private const int FirstGames = 10;
    private const int Games = 30;

    /// <summary>
    /// Forty good players who try three times each. Nobody should win the day with his first game but by luck.
    /// </summary>
    private const int TriesOfGood = 120;

    /// <summary>Only a cleared board has a score, so nearly all players should clear it without buying cards.</summary>
    private const double FairWins = 0.88;

    private readonly WordPool pool = new("EN");

    public List<Day> MakeAll()
    {
        var hanging = new Hanging(shapes.FindAll(s => s.Spots.Length is >= DayWish.FewestCards and <= DayWish.MostCards));
        var refused = Enumerable.Range(0, Days).Select(_ => new HashSet<Shape>()).ToList();
        var days = new Day?[Days];
        for (var round = 0; round < Rounds && days.Contains(null); round++)
        {
            var orders = Enumerable.Range(0, Days).Where(place => days[place] == null).Select(Take).ToList();
            var made = orders.AsParallel().AsOrdered().Select(o => Make(o.Order, o.Topic, round)).ToList();
            foreach (var ((order, _), day) in orders.Zip(made))
            {
                refused[order.Place].Add(order.Shape);
                if (day != null && !HasFigure(order.Place - 1, order.Shape) && !HasFigure(order.Place + 1, order.Shape))
                    days[order.Place] = day;
                else
                    hanging.TakeBack(order);
            }

            (Order Order, Quest? Topic) Take(int place)
            {
                var (wish, recipe, size, topic) = DayWish.For(place, pool, Dice(place, round / RoundsOfWish));
                return (new Order(wish, place, recipe, hanging.Choose(wish, size, recipe.FreeCards, [place], refused[place])!), topic);
            }
        }

        return [.. days.Select((day, place) => day ?? throw new InvalidOperationException($"No board for day {place + 1}: draw more large shapes."))];

        // The first day follows the last.
        bool HasFigure(int place, Shape shape) => days[(place + Days) % Days]?.Board.Shape.Figure == shape.Figure;
    }

    private Day? Make(Order order, Quest? topic, int round) => Enumerable.Range(0, Versions)
        .Select(version => Try(order, topic, Dice(order.Place, 100 * (round + 1) + version))).FirstOrDefault(day => day != null);

    private Day? Try(Order order, Quest? topic, Random random)
    {
        if (new Designer(order, pool, random).Design() is not { Cards.Length: <= DayWish.MostCards } board || Solve(board) is not { } solution)
            return null;
        if (QuestPlan.Find(solution, topic, random) is not { } quests)
            return null;
        var scores = new List<int>();
        foreach (var (played, game) in Trial.Play(board.ToDeal(), pool, Habit.Casual, DayWish.Pile, seed, quests).Take(Games).Index())
        {
            if (game.Won)
                scores.Add(game.Score);
            if (played + 1 is FirstGames or Games && scores.Count < FairWins * (played + 1))
                return null;
        }

        scores.Sort();
        var best = Trial.Play(board.ToDeal(), pool, Habit.Good, DayWish.Pile, seed, quests).Take(TriesOfGood).Where(game => game.Won).Max(game => game.Score);
        return new Day(board, quests, scores.Count / (double)Games, scores[0], scores[scores.Count / 2], best);
    }

    /// <summary>What the words of the solution are sure to bring; null when they do not clear the board.</summary>
    private List<Laid>? Solve(Board board)
    {
        var uid = 0L;
        var random = new Random(seed);
        var level = new LevelBoard(board.ToDeal().Clone(() => ++uid), new BoardServices(pool.PlayWith(random), () => ++uid, random));
        var words = new List<Laid>();
        return Replay.Play(level, board.SolutionWords(), Note) == null && level.IsWon ? words : null;

        bool Note(string word)
        {
            var laid = Laid.InTray(level.Grid);
            // A reel may show another letter in the next game, though none that is worth less than its first.
            var hasReel = level.Grid.GetSelectWord().HasType(CardType.Slot);
            words.Add(hasReel ? laid with { Text = "", Points = Math.Min(laid.Points, board.Value(board.Solution[words.Count])) } : laid);
            return pool.IsWord(word);
        }
    }

    private Random Dice(int place, int salt) => new(unchecked((place + 1) * 486_187_739) ^ (seed * 7919 + salt));
}
