using MainGame;

namespace Cardwise.Boards;

/// <summary>Makes the boards for all wishes. The same seed gives the same boards, on any number of cores.</summary>
sealed class Workshop(List<Shape> shapes, int seed, int cores)
{
    const int Rounds = 40;
    const int Versions = 6;
    const int RoundsOfRecipe = 5;

    /// <summary>The first rounds take only boards that play better than they must.</summary>
    const int PatientRounds = 8;
    const double Patience = 0.15;

    readonly Dictionary<string, WordPool> pools = new[] { "EN", "ES", "PT" }.ToDictionary(l => l, l => new WordPool(l));

    public List<Made> MakeAll(List<Wish> wishes)
    {
        var places = Places(wishes);
        var boards = new Dictionary<Wish, Made>();
        var sizes = wishes.ToDictionary(w => w, w => BoardSize.For(w, PoolFor(w)));
        var refused = wishes.ToDictionary(w => w, _ => new HashSet<Shape>());
        var hanging = new Hanging(shapes);
        for (var round = 0; round < Rounds && boards.Count < wishes.Count; round++)
        {
            var orders = wishes.Where(w => !boards.ContainsKey(w)).Select(wish =>
            {
                var recipe = new Recipes(PoolFor(wish)).For(wish, new Random(HashCode(wish.Name) ^ (seed * 7919 + round / RoundsOfRecipe)));
                return new Order(wish, places[wish], recipe, hanging.Choose(wish, sizes[wish], recipe.FreeCards, places[wish], refused[wish]));
            }).ToList();
            var made = orders.AsParallel().AsOrdered().WithDegreeOfParallelism(cores).Select(o => Make(o, round)).ToList();
            foreach (var (order, board) in orders.Zip(made))
            {
                refused[order.Wish].Add(order.Shape);
                if (board != null)
                    boards.Add(order.Wish, board);
                else
                    hanging.TakeBack(order.Shape, places[order.Wish]);
            }

            Console.WriteLine($"round {round + 1}: {boards.Count} boards");
        }

        foreach (var wish in wishes.Where(w => !boards.ContainsKey(w)))
            Console.WriteLine($"no board for {wish.Name}: level {wish.FirstLevel}, target {wish.Target}, {string.Join(' ', (object[])wish.Goals)}");
        return [.. wishes.Where(boards.ContainsKey).Select(w => boards[w])];
    }

    /// <summary>
    /// Where each board stands in the order of play. Spanish and Portuguese players meet boards of their own and common ones
    /// in turn, so theirs stand by level.
    /// </summary>
    static Dictionary<Wish, int> Places(List<Wish> wishes) =>
        wishes.Index().ToDictionary(w => w.Item, w => w.Item.Language == "EN" ? w.Index : w.Item.FirstLevel - 10 * wishes.Count);

    public WordPool PoolFor(Wish wish) => pools[wish.HasLetters ? wish.Language : "ES"];

    /// <summary>Designs the board a few times and keeps the version that plays best; null when none plays well.</summary>
    Made? Make(Order order, int round)
    {
        var wish = order.Wish;
        var pool = PoolFor(wish);
        var versions = new List<Board>();
        for (var version = 0; version < Versions; version++)
        {
            var random = new Random(HashCode(wish.Name) ^ (seed * 7919 + round * 31 + version));
            if (new Designer(wish, order.Place, pool, order.Recipe, random).Design(order.Shape) is not { } board)
                continue;
            if (Check(board, wish, pool) is { } problem)
                Console.WriteLine($"{board.Name}: {problem}");
            else
                versions.Add(board);
        }

        return versions.OrderBy(b => Judge.FirstLook(b, wish, pool)).Take(2)
            .Select(b => new Made(wish, b, Judge.Play(b, wish, pool))).FirstOrDefault(m => Judge.IsFair(m.Trial, wish, round < PatientRounds ? Patience : 0));
    }

    /// <summary>Plays the solution on the rules of the game.</summary>
    static string? Check(Board board, Wish wish, WordPool pool)
    {
        if (board.Solution.Count == 0)
            return null;
        var deal = board.ToDeal();
        var uid = 0L;
        deal.data.ForEach(c => c.UID = ++uid);
        var random = new Random(1);
        var level = new LevelBoard(deal, new BoardServices(new BoardWords(pool, random), () => ++uid, random));
        var played = new PlayedWords();
        if (Replay.Play(level, board.SolutionWords(), word => pool.IsWord(word) && played.Add(level.Grid)) is { } problem)
            return problem;
        if (!level.IsWon || level.Score < (FirstBoard.IsWished(wish) ? wish.Target : wish.Score))
            return $"{level.Grid.GetRemainCardCount()} cards left, {level.Score} of {wish.Score} points";
        return wish.Goals.FirstOrDefault(g => !played.Meet((int)g.Kind, g.Text, level.Score))?.ToString();
    }

    sealed record Order(Wish Wish, int Place, Recipe Recipe, Shape Shape);

    /// <summary>A number for a name that is the same in every run.</summary>
    static int HashCode(string name) => name.Aggregate(17, (hash, c) => unchecked(hash * 31 + c));
}
