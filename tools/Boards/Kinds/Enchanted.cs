/*
 * Reserves one card for several words before they are spelled: copies go into the needs of earlier
 * steps, the card itself into its last, and needs and cards are written only once the checks have
 * passed.
 */
using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Its letter is played so many times, mostly in words one after another.</summary>
internal sealed class Enchanted(int plays) : IStack
{
    public bool Plan(StackPlan plan, Random random)
    {
        var places =
            from step in Enumerable.Range(0, plan.Needs.Length).Where(plan.IsOpen)
            from card in plan.Course.Steps[step]
            where plan.IsPlain(card) && step - plan.Course.Seen[card] >= plays - 1
            orderby plan.Course.Seen[card] + random.NextDouble()
            select (step, card);
        if (places.Take(1).ToList() is not [var (last, chosen)])
            return false;
        var seen = plan.Course.Seen[chosen];
        // Latest steps first, so copies sit close before the last play: with 3 plays, a card seen
        // at 2 and last used at 6 gives copies at 5 and 4 if both can grow.
        var steps = Enumerable.Range(seen, last - seen).Where(plan.CanGrow).Reverse().Take(plays - 1).ToList();
        if (steps.Count < plays - 1)
            return false;
        if (plan.FreeVowel(random) is not { } letter)
            return false;
        steps.ForEach(s => plan.Needs[s].Copies.Add((letter, chosen)));
        plan.Needs[last].Own.Add((letter, chosen));
        plan.Cards.Add((chosen, CardType.Enchanted, plays.ToString(CultureInfo.InvariantCulture), letter));
        return true;
    }
}
