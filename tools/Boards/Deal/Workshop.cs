using MainGame;

namespace Cardwise.Boards;

/// <summary>Makes the boards for all wishes. The same seed gives the same boards, on any number of cores.</summary>
sealed class Workshop(List<Shape> shapes, int seed)
{
    const int Rounds = 40;

    readonly Dictionary<string, WordPool> pools = new[] { "EN", "ES", "PT" }.ToDictionary(l => l, l => new WordPool(l));

    public List<Board> MakeAll(List<Wish> wishes)
    {
        var places = wishes.Index().ToDictionary(w => w.Item, w => w.Index);
        var boards = new Dictionary<Wish, Board>();
        var refused = wishes.ToDictionary(w => w, _ => new HashSet<Shape>());
        var hanging = new Hanging(shapes);
        for (var round = 0; round < Rounds && boards.Count < wishes.Count; round++)
        {
            var orders = wishes.Where(w => !boards.ContainsKey(w)).Select(w => (Wish: w, Shape: hanging.Choose(w, places[w], refused[w]))).ToList();
            var made = orders.AsParallel().AsOrdered().WithDegreeOfParallelism(4)
                .Select(o => Make(o.Wish, places[o.Wish], o.Shape, round)).ToList();
            foreach (var (order, board) in orders.Zip(made))
            {
                refused[order.Wish].Add(order.Shape);
                if (board != null)
                    boards.Add(order.Wish, board);
            }
        }

        foreach (var wish in wishes.Where(w => !boards.ContainsKey(w)))
            Console.WriteLine($"no board for {wish.Name}: level {wish.FirstLevel}, target {wish.Target}, {string.Join(' ', (object[])wish.Goals)}");
        return [.. wishes.Where(boards.ContainsKey).Select(w => boards[w])];
    }

    Board? Make(Wish wish, int place, Shape shape, int round)
    {
        var random = new Random(HashCode(wish.Name) ^ (seed * 7919 + round));
        var pool = pools[wish.HasLetters ? wish.Language : "ES"];
        var board = new Designer(wish, place, pool, new Recipes(pool).For(wish, random), random).Design(shape);
        if (board == null || Check(board, pool) is not { } problem)
            return board;
        Console.WriteLine($"{board.Name}: {problem}");
        return null;
    }

    /// <summary>Plays the solution on the rules of the game.</summary>
    static string? Check(Board board, WordPool pool)
    {
        if (board.Solution.Count == 0)
            return null;
        var deal = board.ToDeal();
        var uid = 0L;
        deal.data.ForEach(c => c.UID = ++uid);
        var random = new Random(1);
        var level = new LevelBoard(deal, new BoardServices(new BoardWords(pool, random), () => ++uid, random));
        var problem = Replay.Play(level, board.SolutionWords(), pool.IsWord);
        return problem ?? (!level.IsWon ? "not won" : level.Score < board.Score ? $"{level.Score} points in place of {board.Score}" : null);
    }

    /// <summary>A number for a name that is the same in every run.</summary>
    static int HashCode(string name) => name.Aggregate(17, (hash, c) => unchecked(hash * 31 + c));
}
