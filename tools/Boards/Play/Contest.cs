namespace Cardwise.Boards;

/// <summary>Lets many designs compete for a board. The one that plays most as its levels want wins.</summary>
internal sealed class Contest(Order[] orders, WordPool pool, Func<int, Random> dice)
{
    private const int Designs = 80;

    /// <summary>
    /// All designs play a few games, the best third plays on, and so on. Every game counts to the end, so that the winner is known by
    /// many of them and not by its luck in a few.
    /// </summary>
    private static readonly int[] Games = [5, 16, 50, 200];
    private const int PlayOn = 3;

    /// <summary>When even the best is not good others compete with it. After some rounds one that will do is enough.</summary>
    private const int MostRounds = 10;
    private const int RoundsOfPatience = 80;
    private const int StrictRounds = 4;
    private const double GoodCost = 0.1;
    private const double FairCost = 0.2;

    /// <summary>Most boards can be as kind as this to those who have just learned to play.</summary>
    public const double KindCost = 0.02;

    /// <returns>Null when no design has all that is wished for.</returns>
    /// <param name="isPatient">Goes on much longer where nothing will do.</param>
    public Rival? FindBest(bool isPatient = false)
    {
        Rival? best = null;
        for (var round = 0; round < (best == null && isPatient ? RoundsOfPatience : MostRounds) && !(best?.Cost < Enough(round)); round++)
        {
            var other = Compete(Enumerable.Range(round * Designs, Designs).Select(Design).OfType<Rival>());
            best = best == null || other?.Cost < best.Cost ? other : best;
        }

        return best;
    }

    private double Enough(int round) => orders[0].Wish.IsForBeginners ? KindCost : round < StrictRounds ? GoodCost : FairCost;

    private static Rival? Compete(IEnumerable<Rival> designs)
    {
        var rivals = designs.ToList();
        foreach (var games in Games)
        {
            rivals.ForEach(rival => rival.PlayUpTo(games));
            rivals = [.. rivals.OrderBy(rival => rival.Cost).Take((rivals.Count + PlayOn - 1) / PlayOn)];
        }

        return rivals.Find(rival => !rival.FailsPlayers());
    }

    private Rival? Design(int number)
    {
        var order = orders[number % orders.Length];
        return new Designer(order, pool, dice(number)).Design() is { } board && Proof.Problem(board, order.Wish, pool) == null
            ? new Rival(board, order, pool)
            : null;
    }
}
