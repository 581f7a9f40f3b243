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

    /// <summary>More of them are not borne on any board, and so many games tell.</summary>
    private const double MostGoodStuck = 0.17;
    private const int GamesOfProof = 200;

    /// <summary>A casual player should win no more stars on a hard level than these, less the share for each grade.</summary>
    private const double Stars = 2.7;
    private const double StarsPerGrade = 0.35;
    private const double CostOfStar = 0.2;

    /// <summary>Golden cards help more than any other, so that all boards would have two, and look alike.</summary>
    private const double CostOfGolden = 0.02;

    private readonly Wish wish;
    private readonly Trial proof;
    private readonly Trial casual;
    private readonly Trial good;

    /// <summary>Those who meet the board last, with the smallest pile; none where that is the first time.</summary>
    private readonly Trial? again;

    public Rival(Board board, Wish wish, Lexicon lexicon)
    {
        (Board, this.wish) = (board, wish);
        var deal = board.ToDeal();
        casual = new Trial(deal, wish.First with { Target = wish.Target }, lexicon, Habit.Casual, seed: 1);
        again = wish.Last.PileCards == wish.First.PileCards ? null : new Trial(deal, wish.Last, lexicon, Habit.Casual, seed: 2);
        good = new Trial(deal, wish.Last, lexicon, Habit.Good, seed: 3);
        proof = new Trial(deal, wish.Last, lexicon, Habit.Good, seed: 4);
    }

    public Board Board { get; }

    /// <summary>How far the board is from what its levels want, by the games so far.</summary>
    public double Cost => Miss(casual, wish.First) + (again == null ? 0 : Miss(again, wish.Last)) + CostOfGood * Math.Max(0, good.Stuck - GoodStuck)
        + (wish.Grade == 0 ? 0 : CostOfStar * Math.Max(0, casual.Stars - Stars + StarsPerGrade * wish.Grade))
        + CostOfGolden * Board.Cards.Count(card => card.Kind == CardType.Golden);

    /// <summary>Whether other games show that good players get stuck too often. Those so far have chosen the board, and were mostly lucky.</summary>
    public bool StopsGoodPlayers() => proof.PlayUpTo(GamesOfProof).Stuck > MostGoodStuck;

    /// <summary>Goes on until each kind of player has played so many games.</summary>
    public void PlayUpTo(int games)
    {
        casual.PlayUpTo(games);
        again?.PlayUpTo(games);
        good.PlayUpTo(games / GamesPerGoodGame);
    }

    private double Miss(Trial trial, Stage level) => Math.Abs(trial.Stuck - Curve.StuckAt(level.Level, wish.Kind));
}
