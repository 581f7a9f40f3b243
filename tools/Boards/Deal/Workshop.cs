using System.Collections.Concurrent;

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

    /// <summary>So many designs are looked at in a round, until so many of them are promising; the best of these are looked at closely.</summary>
    private const int DesignsOfRound = 250;
    private const int PromisingOfRound = 20;
    private const int FinalistsOfRound = 3;

    /// <summary>Rounds go on until a board is good; after the first ones it only has to be fair, and where none was promising the demands fall.</summary>
    private const int MostRounds = 12;
    private const int StrictRounds = 3;
    private const double GoodCost = 0.5;
    private const double FairCost = 0.7;

    /// <summary>A board that has more flaws than this gets so many more rounds, with more finalists.</summary>
    private const double BearableFlaws = 0.05;
    private const int MendingRounds = 3;
    private const int MendingFinalists = 5;

    /// <summary>The early levels are lessons. The Spanish and the Portuguese boards have not been mended yet.</summary>
    private const int FirstMended = 41;

    /// <summary>So many designs of a first board compete, and as many again for as long as all of them have a pitfall.</summary>
    private const int Rivals = 4;
    private const int MostRivals = 16;

    private readonly WordPools pools = new();

    /// <summary>Makes the boards for those of the wishes that are asked for.</summary>
    /// <param name="wishes">All wishes, as neighbours should look different.</param>
    public List<Board> Make(List<Wish> wishes, Predicate<Wish> isAsked)
    {
        var asked = wishes.FindAll(isAsked);
        // One of these follows from the others before it.
        var openings = wishes.FindAll(wish => asked.Exists(other => OpeningDesigner.IsWished(other) && other.Language == wish.Language));
        var boards = MakeOpenings(openings).Where(opening => isAsked(opening.Key)).ToDictionary();
        var orders = Hang(wishes).Where(o => isAsked(o[0].Wish) && !boards.ContainsKey(o[0].Wish)).ToArray();
        var made = Partitioner.Create(orders, loadBalance: true).AsParallel().Select(o => (o[0].Wish, Board: Choose(o))).ToList();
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
        var refused = wishes.ToDictionary(w => w, _ => new HashSet<Shape>());
        var rounds = Enumerable.Range(0, ShapesOfBoard).Select(round => wishes.ConvertAll(wish => Take(wish, round))).ToList();
        return [.. wishes.Select((_, i) => Mix([.. rounds.Select(orders => orders[i]).OfType<Order>()]))];

        Order? Take(Wish wish, int round)
        {
            var recipe = new Recipes(pools[wish]).For(wish, Dice(wish, round));
            var shape = hanging.Choose(wish, sizes[wish], recipe.FreeCards, places[wish], refused[wish]);
            if (shape == null)
                return null;
            refused[wish].Add(shape);
            return new Order(wish, places[wish], recipe, shape);
        }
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

    /// <summary>
    /// The same shapes with more mixes of special cards, as far as they have room for them. There the level's own words are left
    /// out unless a lesson needs them, since some of them are too hard.
    /// </summary>
    private Order[] Mix(List<Order> orders)
    {
        var wish = Lesson.NeedsWords(orders[0].Wish) ? orders[0].Wish : orders[0].Wish with { Words = [] };
        var recipes = new Recipes(pools[wish]);
        var more = Enumerable.Range(orders.Count, Mixes - orders.Count)
            .Select(i => orders[i % orders.Count] with { Wish = wish, Recipe = recipes.For(wish, Dice(wish, i)) });
        return [.. orders, .. more.Where(order => order.Shape.Room >= order.Recipe.FreeCards)];
    }

    /// <summary>Designs the board many times and keeps the version that plays most as its level wants.</summary>
    /// <returns>Null when no design did.</returns>
    private Board? Choose(Order[] orders)
    {
        var judge = new Judge(orders[0].Wish, pools[orders[0].Wish]);
        (Board? Board, double Cost) best = (null, double.MaxValue);
        for (var round = 0; best.Cost > (round < StrictRounds ? GoodCost : FairCost) && round < MostRounds; round++)
        {
            var leniency = best.Board == null ? Math.Max(0, round - StrictRounds + 1) : 0;
            var finalists = Finalists(orders, judge, round, leniency, FinalistsOfRound);
            best = finalists.Select(board => ((Board?)board, Cost: judge.LastLook(board.ToDeal()))).Append(best).MinBy(b => b.Cost);
        }

        Console.Error.WriteLine($"{orders[0].Wish.Language} {orders[0].Wish.FirstLevel}");
        return best.Board != null && IsMended(orders[0].Wish) ? Mend(best.Board, orders, judge) : best.Board;
    }

    /// <summary>Lets others compete with a board that turns out to have flaws.</summary>
    private Board Mend(Board board, Order[] orders, Judge judge)
    {
        var best = (Board: board, Flaws: judge.Flaws(board.ToDeal()));
        for (var round = MostRounds; best.Flaws > BearableFlaws && round < MostRounds + MendingRounds; round++)
        {
            var finalists = Finalists(orders, judge, round, leniency: 0, MendingFinalists);
            best = finalists.Select(rival => (Board: rival, Flaws: judge.Flaws(rival.ToDeal()))).Prepend(best).MinBy(b => b.Flaws);
        }

        return best.Board;
    }

    private static bool IsMended(Wish wish) => wish.Language == "EN" && wish.FirstLevel >= FirstMended;

    private IEnumerable<Board> Finalists(Order[] orders, Judge judge, int round, int leniency, int count) =>
        Promising(orders, judge, round, leniency).OrderBy(board => judge.SecondLook(board.ToDeal())).Take(count);

    private List<Board> Promising(Order[] orders, Judge judge, int round, int leniency)
    {
        var (wish, pool) = (orders[0].Wish, pools[orders[0].Wish]);
        return [.. Enumerable.Range(round * DesignsOfRound, DesignsOfRound)
            .Select(i => new Designer(orders[i % orders.Length], pool, Dice(wish, 100 + i)).Design()).OfType<Board>()
            .Where(board => Proof.Problem(board, wish, pool) == null && judge.IsPromising(board.ToDeal(), leniency)).Take(PromisingOfRound)];
    }

    /// <summary>Dice that fall the same way in every run.</summary>
    private Random Dice(Wish wish, int salt) =>
        new(wish.Name.Aggregate(17, (hash, c) => unchecked(hash * 31 + c)) ^ (seed * 7919 + salt));
}
