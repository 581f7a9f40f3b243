namespace Cardwise.Boards;

/// <summary>
/// Makes the boards for all wishes, in rounds: whoever got no good board on one shape tries the next. The same seed gives
/// the same boards, on any number of cores.
/// </summary>
internal sealed class Workshop(List<Shape> shapes, int seed)
{
    private const int Rounds = 40;
    private const int RoundsOfRecipe = 5;
    private const int Versions = 6;
    private const int Finalists = 2;

    /// <summary>The first rounds take only boards that play better than they must, and do not look long for them.</summary>
    private const int PatientRounds = 8;
    private const double Patience = 0.15;

    /// <summary>So many designs of a first board compete, and as many again for as long as all of them have a pitfall.</summary>
    private const int Rivals = 4;
    private const int MostRivals = 16;

    private readonly WordPools pools = new();

    public List<Board> MakeAll(List<Wish> wishes)
    {
        var hanging = new Hanging(shapes);
        var places = Places(wishes);
        var sizes = wishes.ToDictionary(w => w, w => BoardSize.For(w, pools[w]));
        var refused = wishes.ToDictionary(w => w, _ => new HashSet<Shape>());
        var boards = MakeOpenings(wishes);
        for (var round = 0; round < Rounds && boards.Count < wishes.Count; round++)
        {
            var orders = wishes.Where(w => !boards.ContainsKey(w)).Select(Take).ToList();
            var made = orders.AsParallel().AsOrdered().Select(o => Make(o, round)).ToList();
            foreach (var (order, board) in orders.Zip(made))
            {
                refused[order.Wish].Add(order.Shape);
                if (board != null)
                    boards.Add(order.Wish, board);
                else
                    hanging.TakeBack(order);
            }

            Order Take(Wish wish)
            {
                var recipe = new Recipes(pools[wish]).For(wish, Dice(wish, round / RoundsOfRecipe));
                var shape = hanging.Choose(wish, sizes[wish], recipe.FreeCards, places[wish], refused[wish]);
                return new Order(wish, places[wish], recipe, shape);
            }
        }

        var missing = wishes.Where(w => !boards.ContainsKey(w)).Select(w => w.Name).ToList();
        return missing.Count == 0
            ? [.. wishes.Select(w => boards[w])]
            : throw new InvalidOperationException($"No board for {string.Join(", ", missing)}: draw more shapes of their size.");
    }

    /// <summary>The boards of the first levels among these wishes, which come in the order of play.</summary>
    public Dictionary<Wish, Board> MakeOpenings(List<Wish> wishes) =>
        wishes.Where(OpeningDesigner.IsWished).GroupBy(w => w.Language).AsParallel().SelectMany(MakeOpening).ToDictionary();

    private IEnumerable<(Wish, Board)> MakeOpening(IEnumerable<Wish> levels)
    {
        var met = new HashSet<string>();
        foreach (var wish in levels)
        {
            var board = DesignOpening(wish, met);
            if (Proof.Problem(board, wish, pools[wish]) is { } problem)
                throw new InvalidOperationException($"{wish.Name}: {problem}");
            met.UnionWith(board.SolutionWords());
            yield return (wish, board);
        }
    }

    private Board DesignOpening(Wish wish, HashSet<string> met)
    {
        List<(Board Board, double Cost)> designs = [];
        while (designs.Count < MostRivals && designs.TrueForAll(design => design.Cost >= OpeningDesigner.Pitfall))
        {
            designs.AddRange(Enumerable.Range(designs.Count, Rivals).AsParallel().AsOrdered()
                .Select(dice => new OpeningDesigner(wish, pools[wish], shapes, met, Dice(wish, dice)).Design()));
        }

        return designs.MinBy(design => design.Cost).Board;
    }

    /// <summary>
    /// Where each board stands in the order of play. Spanish and Portuguese players meet boards of their own and common ones
    /// in turn, so theirs stand by level, far from the English ones.
    /// </summary>
    private static Dictionary<Wish, int> Places(List<Wish> wishes) =>
        wishes.Index().ToDictionary(w => w.Item, w => w.Item.Language == "EN" ? w.Index : w.Item.FirstLevel + 10 * wishes.Count);

    /// <summary>Designs the board a few times and keeps the version that plays best; null when none plays well.</summary>
    private Board? Make(Order order, int round)
    {
        var pool = pools[order.Wish];
        var (finalists, patience) = round < PatientRounds ? (Finalists, Patience) : (Versions, 0);
        return Enumerable.Range(0, Versions)
            .Select(version => new Designer(order, pool, Dice(order.Wish, 100 * (round + 1) + version)).Design()).OfType<Board>()
            .Where(b => Proof.Problem(b, order.Wish, pool) == null)
            .OrderBy(b => Judge.FirstLook(b.ToDeal(), order.Wish, pool)).Take(finalists)
            .FirstOrDefault(b => Judge.IsFair(Judge.Play(b.ToDeal(), order.Wish, pool), order.Wish, patience));
    }

    /// <summary>Dice that fall the same way in every run.</summary>
    private Random Dice(Wish wish, int salt) =>
        new(wish.Name.Aggregate(17, (hash, c) => unchecked(hash * 31 + c)) ^ (seed * 7919 + salt));
}
