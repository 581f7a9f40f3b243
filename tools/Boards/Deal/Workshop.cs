using System.Collections.Concurrent;
using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// Makes the boards for all wishes or some of them. The same seed gives the same boards, on any number of cores and whichever others
/// are made.
/// </summary>
internal sealed class Workshop(List<Shape> shapes, int seed)
{
    /// <summary>So many shapes does a board have to choose from, and so many mixes of special cards.</summary>
    private const int ShapesOfBoard = 4;
    private const int Mixes = 24;

    /// <summary>So many designs of a first board compete, and as many again for as long as all of them have a pitfall.</summary>
    private const int Rivals = 4;
    private const int MostRivals = 16;

    private readonly WordPools pools = new();

    /// <summary>Makes the boards for those of the wishes that are asked for.</summary>
    /// <param name="wishes">All wishes, as neighbours should look different.</param>
    public List<Board> Make(List<Wish> wishes, Predicate<Wish> isAsked)
    {
        var asked = wishes.FindAll(isAsked);
        // One of these follows from the others before it, which takes a while.
        var openings = Task.Run(() => MakeOpenings(wishes.FindAll(wish => asked.Exists(other => OpeningDesigner.IsWished(other) && other.Language == wish.Language))));
        var orders = Hang(wishes).Where(o => isAsked(o[0].Wish) && !OpeningDesigner.IsWished(o[0].Wish)).ToArray();
        var made = Partitioner.Create(orders, loadBalance: true).AsParallel().Select(o => (o[0].Wish, Board: Choose(o))).ToList();
        var boards = openings.Result.Where(opening => isAsked(opening.Key)).ToDictionary();
        foreach (var (wish, board) in made.Where(m => m.Board != null))
            boards.Add(wish, board!);
        var missing = asked.Except(boards.Keys).Select(wish => wish.Name).ToList();
        if (missing.Count > 0)
            Console.Error.WriteLine($"No board for {string.Join(", ", missing)}: draw more shapes of their size.");
        return [.. boards.Values];
    }

    /// <summary>Gives every wish some shapes, so that the board can be chosen without a look at its neighbours.</summary>
    private List<Order[]> Hang(List<Wish> wishes)
    {
        var hanging = new Hanging(shapes);
        var places = Places(wishes);
        var sizes = BoardSize.ForAll(wishes, pools);
        var mixes = wishes.ToDictionary(wish => wish, Mix);
        var chosen = wishes.ToDictionary(wish => wish, _ => new HashSet<Shape>());
        for (var round = 0; round < ShapesOfBoard; round++)
        {
            foreach (var wish in wishes)
            {
                var room = Recipes.NeedsRoom(wish) ? mixes[wish].Min(recipe => recipe.FreeCards) : 0;
                if (hanging.Choose(wish, sizes[wish], room, places[wish], chosen[wish]) is { } shape)
                    chosen[wish].Add(shape);
            }
        }

        return [.. wishes.Select(Combine).Where(orders => orders.Length > 0)];

        Order[] Combine(Wish wish)
        {
            var all = mixes[wish].SelectMany(_ => chosen[wish], (recipe, shape) => new Order(wish, places[wish], recipe, shape)).ToArray();
            if (!Recipes.NeedsRoom(wish))
                return all;
            var open = Array.FindAll(all, order => order.Shape.Room >= order.Recipe.FreeCards);
            // Without golden cards the level would be too hard, so rather than none there are some at the bottom.
            return open.Any(HasGolden) || !all.Any(HasGolden) ? open : all;
        }

        static bool HasGolden(Order order) => order.Recipe.Stacks.OfType<Precious>().Any(precious => precious.Kind == CardType.Golden);
    }

    /// <summary>Several mixes of special cards for a board.</summary>
    private Recipe[] Mix(Wish wish)
    {
        var recipes = new Recipes(pools[wish]);
        return [.. Enumerable.Range(0, Mixes).Select(mix => recipes.For(wish, Dice(wish, mix)))];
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

    /// <summary>Where each board stands in the order of play, the languages far from each other.</summary>
    private static Dictionary<Wish, int> Places(List<Wish> wishes) =>
        wishes.Index().ToDictionary(w => w.Item, w => w.Index + 1000 * Array.IndexOf(Stage.Languages, w.Item.Language));

    private Board? Choose(Order[] orders)
    {
        var wish = orders[0].Wish;
        var best = new Contest(orders, pools[wish], number => Dice(wish, 100 + number)).FindBest();
        Console.Error.WriteLine($"{wish.Language} {wish.FirstLevel}");
        return best?.Board;
    }

    /// <summary>Dice that fall the same way in every run.</summary>
    private Random Dice(Wish wish, int salt) =>
        new(wish.Name.Aggregate(17, (hash, c) => unchecked(hash * 31 + c)) ^ (seed * 7919 + salt));
}
