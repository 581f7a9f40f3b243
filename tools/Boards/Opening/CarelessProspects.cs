using System.Numerics;

namespace Cardwise.Boards;

/// <summary>Somebody who takes any well-known word, however short, and as soon as one that goes on with the cards that it frees.</summary>
internal sealed class CarelessProspects(WordPool pool) : Prospects(pool)
{
    private readonly SpellingTree words = new(pool.WellKnown());

    public override string Name => "careless player";

    protected override List<(int Cards, double Share)> Plays(int left, LetterCount hand, uint kinds)
    {
        var spelled = new HashSet<(int Cards, int Word)>();
        GoOn(0, SpellingTree.Root);
        return [.. spelled.Select(play => (play.Cards, 1.0 / spelled.Count))];

        void GoOn(int taken, int place)
        {
            if (words.IsWord(place))
                spelled.Add((taken, place));
            if (BitOperations.PopCount((uint)taken) == Course.MaxCards)
                return;
            for (var card = 0; card < Letters.Length; card++)
            {
                if (IsOpen(card, left & ~taken) && words.TryGoOn(place, Letters[card], out var further))
                    GoOn(taken | (1 << card), further);
            }
        }
    }
}
