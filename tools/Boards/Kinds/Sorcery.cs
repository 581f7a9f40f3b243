/*
 * Reserves a card that is visible from the start for the first `plays` words, writing its letter
 * into their needs only after all checks pass, so a refusal leaves the plan unchanged.
 */
using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Open from the start and played in every word until it is gone: left alone it would grow back.</summary>
internal sealed class Sorcery(int plays) : IStack
{
    public bool Plan(StackPlan plan, Random random)
    {
        if (plan.Needs.Length <= plays || !plan.IsOpen(0))
            return false;
        var last = plays - 1;
        var cards = plan.Course.Steps[last].Where(c => plan.Course.Seen[c] == 0 && plan.IsPlain(c)).ToList();
        // The last word spends the card itself, so only the earlier ones need room to grow.
        if (cards.Count == 0 || !Enumerable.Range(0, last).All(plan.CanGrow))
            return false;
        var card = cards.MinBy(c => Math.Abs(plan.Shape.Spots[c].X) + random.Next(60));
        if (plan.FreeVowel(random) is not { } letter)
            return false;
        // With plays = 3, steps 0 and 1 get copies and step 2 owns the card.
        for (var step = 0; step < last; step++)
            plan.Needs[step].Copies.Add((letter, card));
        plan.Needs[last].Own.Add((letter, card));
        plan.Cards.Add((card, CardType.Sorcery, plays.ToString(CultureInfo.InvariantCulture), letter));
        return true;
    }
}
