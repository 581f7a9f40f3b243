using MainGame;

namespace Cardwise.Boards;

/// <summary>A design that competes for a board, with all games that simulated players have played on it.</summary>
internal sealed class Rival
{
    /// <summary>A good player knows so many words that his games take several times as long.</summary>
    private const int GamesPerGoodGame = 4;

    /// <summary>The share of good players who may get stuck, and what more of them cost beside casual ones.</summary>
    private const double GoodStuck = 0.12;
    private const double CostOfGood = 2;

    /// <summary>What it costs beside that when more casual players get stuck than on any board, up to the last level that was written.</summary>
    private const double CostOfTrap = 2;
    private const int LastWrittenLevel = 1000;

    /// <summary>More of them are not borne on any board, and so many games tell.</summary>
    private const double MostGoodStuck = 0.17;
    private const int GamesOfProof = 200;
    private static readonly (int Games, double MostStuck)[] CasualProofs = [(300, 0.21), (600, 0.19)];

    /// <summary>
    /// How often a casual player who wins should have all three stars, by the level's grade: at least, so that he does not lose his streak
    /// whatever he does, and at most.
    /// </summary>
    private static readonly (double Least, double Most)[] ThreeStars = [(0.93, 1), (0.42, 0.7), (0.27, 0.55)];

    /// <summary>What must be left of that least share in other games.</summary>
    private const double ShareOfStars = 0.75;

    /// <summary>The share of beginners who may get stuck on their boards, and how often casual players should have three stars there.</summary>
    private const double BeginnersStuck = 0.2;
    private const double StarsAmongBeginners = 0.98;
    private const double CostOfStars = 2;

    /// <summary>From this level on hardly any good player should have them for a single word. As long as some do, more games tell.</summary>
    private const int FirstLevelWithoutLuck = 31;
    private const double MostLuck = 0.02;
    private const double SomeLuck = 0.005;
    private static readonly int[] GamesOfLuck = [GamesOfProof, 600, 1000];
    private const double CostOfLuck = 3;

    /// <summary>Golden cards help more than any other, so that all boards would have two, and look alike.</summary>
    private const double CostOfGolden = 0.02;

    private readonly Wish wish;
    private readonly Trial proof;
    private readonly Trial casualProof;
    private readonly Trial casual;
    private readonly Trial good;

    /// <summary>None where hardly any are left.</summary>
    private readonly Trial? beginner;

    /// <summary>Those who meet the board last, with the smallest pile; none where that is the first time.</summary>
    private readonly Trial? again;

    public Rival(Board board, Order order, Lexicon lexicon)
    {
        (Board, Order, wish) = (board, order, order.Wish);
        var deal = board.ToDeal();
        casual = new Trial(deal, wish.First with { Target = wish.Target }, lexicon, Habit.Casual, seed: 1);
        again = wish.Last.PileCards == wish.First.PileCards ? null : new Trial(deal, wish.Last, lexicon, Habit.Casual, seed: 2);
        good = new Trial(deal, wish.Last, lexicon, Habit.Good, seed: 3);
        proof = new Trial(deal, wish.Last, lexicon, Habit.Good, seed: 4);
        casualProof = new Trial(deal, wish.First, lexicon, Habit.Casual, seed: 5);
        beginner = wish.IsForBeginners ? new Trial(deal, wish.First, lexicon, Habit.Beginner, seed: 6) : null;
    }

    public Board Board { get; }

    public Order Order { get; }

    /// <summary>How far the board is from what its levels want, by the games so far.</summary>
    public double Cost => Miss(casual, wish.First) + (again == null ? 0 : Miss(again, wish.Last)) + CostOfGood * Math.Max(0, good.Stuck - GoodStuck)
        + Math.Max(0, ThreeStars[wish.Grade].Least - casual.Tripled) + 0.5 * Math.Max(0, casual.Tripled - ThreeStars[wish.Grade].Most)
        + (wish.FirstLevel < FirstLevelWithoutLuck ? 0 : CostOfLuck * Math.Max(0, good.Lucky - MostLuck))
        + (beginner == null ? 0 : Math.Max(0, beginner.Stuck - BeginnersStuck) + CostOfStars * Math.Max(0, StarsAmongBeginners - casual.Tripled))
        + CostOfGolden * Board.Cards.Count(card => card.Kind == CardType.Golden);

    /// <summary>
    /// Whether other games show that players get stuck too often, good ones lucky, or stars too rare. Those so far have chosen the board,
    /// and tell less.
    /// </summary>
    public bool FailsPlayers() => proof.PlayUpTo(GamesOfProof).Stuck > MostGoodStuck
        || (wish.FirstLevel >= FirstLevelWithoutLuck && IsLucky())
        || (wish.FirstLevel <= LastWrittenLevel && (Array.Exists(CasualProofs, p => casualProof.PlayUpTo(p.Games).Stuck > p.MostStuck)
            || casualProof.Tripled < ShareOfStars * ThreeStars[wish.Grade].Least));

    public override string ToString() => FormattableString.Invariant(
        $"{Cost:0.00}: {casual.Stuck:P0} stuck, {casual.Tripled:P0} with three stars; of good players {proof.Stuck:P0} stuck, {proof.Lucky:P0} lucky");

    /// <summary>Goes on until each kind of player has played so many games.</summary>
    public void PlayUpTo(int games)
    {
        casual.PlayUpTo(games);
        again?.PlayUpTo(games);
        beginner?.PlayUpTo(games);
        good.PlayUpTo(games / GamesPerGoodGame);
    }

    private bool IsLucky() => Array.Exists(GamesOfLuck, games => proof.Lucky >= SomeLuck && proof.PlayUpTo(games).Lucky > MostLuck);

    private double Miss(Trial trial, Stage level) =>
        Math.Abs(trial.Stuck - Curve.StuckAt(level.Level, wish.Kind)) + (level.Level > LastWrittenLevel ? 0 : CostOfTrap * Math.Max(0, trial.Stuck - Curve.MostStuck));
}
