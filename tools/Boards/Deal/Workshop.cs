using System.Collections.Concurrent;
using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// Makes the boards for all wishes or some of them. The same seed gives the same boards, on any number of cores and whichever others
/// are made.
/// </summary>
internal sealed class Workshop(List<Shape> shapes, WordPools pools, int seed)
{
    /// <summary>The figures that a layout has to choose from, each in all reliefs.</summary>
    private static readonly Rank[] Figures = [Rank.Own, Rank.Own, Rank.Reserve, Rank.Last, Rank.Last];
    private const int SiblingsMisfit = 5;

    /// <summary>A board has so many mixes of special cards to choose from.</summary>
    private const int Mixes = 24;

    /// <summary>So often the first levels are designed, with other dice, until nobody gets lost on them.</summary>
    private const int MostOpenings = 4;

    private const double BadCost = 0.2;
    private const double AwfulCost = 0.4;
    private const int FarAway = 10_000;

    /// <summary>When the figures of a layout have their turn: where those before them give no good board.</summary>
    private enum Rank
    {
        Own,
        Reserve,
        Last,
    }

    /// <summary>Makes the boards for those of the wishes that are asked for, and gives each as soon as it is made.</summary>
    /// <param name="layouts">All of them, as neighbours should look different.</param>
    public IEnumerable<(Wish Wish, Board Board)> Make(List<Layout> layouts, Predicate<Wish> isAsked)
    {
        var first = layouts.ConvertAll(layout => layout.Deals[0]).FindAll(OpeningDesigner.IsWished);
        // One of these follows from the others before it, which takes a while.
        var openings = Task.Run(() => MakeOpenings(first.FindAll(wish => first.Exists(other => isAsked(other) && other.Language == wish.Language))));
        // Who has come to the last level meets its deals only, so these and the others take no shapes from each other.
        var shapes = layouts.GroupBy(layout => layout.Whole.First.Wins > 0).Where(met => met.Any(layout => layout.Deals.Exists(isAsked)))
            .SelectMany(met => Hang([.. met])).ToDictionary();
        // Those with many deals take longest, so they come first.
        var asked = layouts.FindAll(layout => !first.Contains(layout.Deals[0]) && layout.Deals.Exists(isAsked)).OrderByDescending(layout => layout.Deals.Count);
        var made = Partitioner.Create(asked.ToArray(), loadBalance: true).AsParallel().WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .SelectMany(layout => Make(layout, shapes[layout], isAsked));
        foreach (var board in made)
            yield return board;
        foreach (var (wish, board) in openings.Result.Where(opening => isAsked(opening.Key)))
            yield return (wish, board);
    }

    /// <summary>
    /// Whichever figure suits the first deal best, the others of the layout have it too, each in its own relief. Only where none of them
    /// plays well another figure does.
    /// </summary>
    /// <param name="shapes">Those of the layout's figures.</param>
    private IEnumerable<(Wish, Board)> Make(Layout layout, ILookup<Rank, Shape> shapes, Predicate<Wish> isAsked)
    {
        string? figure = null;
        foreach (var wish in layout.Deals.Where((wish, index) => index == 0 || isAsked(wish)))
        {
            var best = Choose(wish, [.. shapes[Rank.Own].Where(shape => figure == null || shape.Figure == figure)]);
            if (figure != null)
                best = Improve(best, BadCost, wish, shapes[Rank.Own]);
            // Rather a hard level that is not hard than one that stops too many.
            best ??= Choose(wish, [.. shapes[Rank.Reserve]])
                ?? ChooseAtLast(wish with { Kind = LevelKind.Ordinary }, [.. shapes[Rank.Own], .. shapes[Rank.Reserve]])
                ?? ChooseWithIdleCards(wish, [.. shapes[Rank.Own], .. shapes[Rank.Reserve]]);
            // Beginners get the best of all figures.
            best = wish.IsForBeginners ? Improve(best, Contest.KindCost, wish, shapes[Rank.Reserve]) : best;
            best = Improve(best, wish.IsForBeginners ? Contest.KindCost : AwfulCost, wish, shapes[Rank.Last]);
            Console.Error.WriteLine($"{wish.Language} {wish.FirstLevel} {wish.Kind} {best?.Order.Shape.Figure} {best?.Board.Cards.Length} {best}");
            if (best == null)
                continue;
            figure ??= best.Order.Shape.Figure;
            if (isAsked(wish))
                yield return (wish, best.Board);
        }
    }

    /// <summary>Lets other shapes try where the best design so far costs too much.</summary>
    private Rival? Improve(Rival? best, double tooMuch, Wish wish, IEnumerable<Shape> others) =>
        best?.Cost < tooMuch || Choose(wish, [.. others]) is not { } other || best?.Cost < other.Cost ? best : other;

    /// <summary>Gives every layout some shapes, so that one can be chosen without a look at its neighbours.</summary>
    private Dictionary<Layout, ILookup<Rank, Shape>> Hang(List<Layout> layouts)
    {
        var hanging = new Hanging(shapes);
        var sizes = BoardSize.ForAll(layouts, pools);
        var rooms = layouts.ToDictionary(layout => layout, layout => layout.Deals.Where(Recipes.NeedsRoom)
            .Select(wish => Mix(wish).Min(recipe => recipe.FreeCards)).DefaultIfEmpty().Max());
        var hung = layouts.ToDictionary(layout => layout, _ => new Dictionary<Shape, Rank>());
        foreach (var rank in Figures)
        {
            // Those that come most often have most neighbours, so they choose first.
            foreach (var layout in layouts.OrderByDescending(layout => layout.Levels.Length))
            {
                if (hanging.Choose(layout.Whole, sizes[layout], rooms[layout], PlacesOf(layout), hung[layout].Keys) is { } shape)
                    hung[layout].Add(shape, rank);
            }
        }

        return layouts.ToDictionary(layout => layout, layout =>
        {
            var suitable = shapes.FindAll(shape => Hanging.Suits(shape, layout.Whole));
            return Enum.GetValues<Rank>().SelectMany(rank => suitable.Where(shape => hung[layout].Any(other => other.Value == rank && IsSibling(shape, other.Key))),
                (rank, shape) => (rank, shape)).ToLookup(one => one.rank, one => one.shape);
        });
    }

    private static bool IsSibling(Shape one, Shape two) => one.Figure == two.Figure && one.Room >= two.Room && one.Open >= two.Open
        && Math.Abs(one.Spots.Length - two.Spots.Length) <= SiblingsMisfit;

    private Order[] Combine(Wish wish, List<Shape> shapes)
    {
        var all = Mix(wish).SelectMany(_ => shapes, (recipe, shape) => new Order(wish, wish.First.Place, recipe, shape)).ToArray();
        if (!Recipes.NeedsRoom(wish))
            return all;
        var open = Array.FindAll(all, order => order.Shape.Room >= order.Recipe.FreeCards);
        // Without golden cards the level would be too hard, so rather than none there are some at the bottom.
        return open.Any(HasGolden) || !all.Any(HasGolden) ? open : all;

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

    /// <summary>Few words are good for these boards and none should come twice, so the three are chosen together.</summary>
    private IEnumerable<(Wish, Board)> MakeOpening(IEnumerable<Wish> levels)
    {
        // The first level keeps its board, as its lesson leads through all of it.
        var (first, others, pool) = (levels.First(), levels.Skip(1).ToList(), pools[levels.First()]);
        var players = Prospects.OfAll(pool);
        var met = SolutionFiles.ByBoard[first.Name].Concat(levels.SelectMany(OpeningDesigner.LedWords)).ToHashSet();
        var designs = others.ConvertAll(_ => new List<OpeningDesign>());
        (OpeningDesign[] Boards, double Cost) best = ([], double.MaxValue);
        for (var dice = 0; dice < MostOpenings && best.Cost > 0; dice++)
        {
            foreach (var (wish, made) in others.Zip(designs))
                made.AddRange(new OpeningDesigner(wish, pool, players, met, Dice(wish, dice)).Design());
            var sets = from two in designs[0] from three in designs[1] from four in designs[2] select (OpeningDesign[])[two, three, four];
            best = sets.Select(set => (set, Cost: set.Sum(design => design.Lost) + OpeningDesign.CountRepeats(set))).MinBy(set => set.Cost);
        }

        foreach (var (wish, design) in others.Zip(best.Boards))
        {
            if (Proof.Problem(design.Board, wish, pool) is { } problem)
                throw new InvalidOperationException($"{wish.Name}: {problem}");
            yield return (wish, design.Board);
        }
    }

    /// <summary>Where players meet a layout, the languages far from each other.</summary>
    private static int[] PlacesOf(Layout layout) => Array.ConvertAll(layout.Levels, level => level + FarAway * Array.IndexOf(Stage.Languages, layout.Language));

    private Rival? Choose(Wish wish, List<Shape> shapes) => Choose(Combine(wish, shapes), isPatient: false);

    /// <summary>Goes on much longer: with all shapes for one mix of cards after the other, then the other way round.</summary>
    private Rival? ChooseAtLast(Wish wish, List<Shape> shapes)
    {
        var orders = Combine(wish, shapes);
        return Choose(orders, isPatient: true) ?? Choose([.. orders.OrderBy(order => shapes.IndexOf(order.Shape))], isPatient: true);
    }

    /// <summary>With golden cards that the solution itself hardly uses: where it has few words they find no other place.</summary>
    private Rival? ChooseWithIdleCards(Wish wish, List<Shape> shapes) =>
        Choose(Array.ConvertAll(Combine(wish, shapes), order => order with { Recipe = order.Recipe.WithIdleCards() }), isPatient: true);

    private Rival? Choose(Order[] orders, bool isPatient) => orders is [var (wish, _, _, _), ..]
        ? new Contest(orders, pools[wish], number => Dice(wish, 100 + number)).FindBest(isPatient)
        : null;

    /// <summary>Dice that fall the same way in every run.</summary>
    private Random Dice(Wish wish, int salt) =>
        new(wish.Name.Aggregate(17, (hash, c) => unchecked(hash * 31 + c)) ^ (seed * 7919 + salt));
}
