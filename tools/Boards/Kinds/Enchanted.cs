using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Its letter is played so many times, mostly in words one after another.</summary>
sealed class Enchanted(int plays) : IStack
{
    public bool Plan(StackPlan plan, Random random)
    {
        var places = (from step in Enumerable.Range(0, plan.Needs.Length)
                      where plan.IsOpen(step)
                      from card in plan.Course.Steps[step]
                      where plan.IsPlain(card) && step - plan.Course.Seen[card] >= plays - 1
                      select (step, card)).ToList();
        if (places.Count == 0)
            return false;
        var (last, chosen) = places.MinBy(p => plan.Course.Seen[p.card] + random.NextDouble());
        var steps = Enumerable.Range(plan.Course.Seen[chosen], last - plan.Course.Seen[chosen]).Where(plan.CanGrow).Reverse().Take(plays - 1).ToList();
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
