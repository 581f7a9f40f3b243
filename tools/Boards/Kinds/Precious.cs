using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// Golden or silver cards. They lie free beside the figure from the start and their letters go into many words:
/// so many in all, and so many in one word.
/// </summary>
sealed class Precious(CardType kind, int cards, int uses, int usesInOneWord) : IStack
{
    readonly int uses = uses;
    readonly int usesInOneWord = usesInOneWord;

    const string Letters = "ESTRANLD";

    /// <summary>A silver card breaks at the fifth word.</summary>
    const int SilverWords = 5;

    /// <summary>How many cards the first words may take of their own, so that all copies find room in them.</summary>
    public static IEnumerable<int> FirstSteps(List<Precious> all, double average)
    {
        var most = all.Select(p => p.usesInOneWord).DefaultIfEmpty(0).Max();
        if (most > 2)
            yield return Course.MaxCards - most;
        var perWord = (all.Sum(p => p.uses) + SilverWords - 1) / SilverWords;
        for (var step = most > 2 ? 1 : 0; step < SilverWords && perWord > 1; step++)
            yield return Math.Clamp((int)average, Course.MinCards, Course.MaxCards - perWord);
    }

    public bool Plan(StackPlan plan, Random random)
    {
        var given = new List<(string Letter, int Card)>();
        for (var i = 0; i < cards; i++)
        {
            if (plan.NextCharm() is not { } card)
                return false;
            var letter = Letters.Select(c => c.ToString()).First(l => plan.Cards.All(c => c.Letter != l) && random.Next(4) > 0 || l == "D");
            given.Add((letter, card));
            plan.Cards.Add((card, kind, "", letter));
        }

        var steps = Enumerable.Range(0, kind == CardType.Silver ? Math.Min(SilverWords, plan.Needs.Length) : plan.Needs.Length).ToList();
        var rich = steps.Where(s => plan.Needs[s].Cards + usesInOneWord <= Course.MaxCards).DefaultIfEmpty(-1).MinBy(s => plan.Needs[Math.Max(s, 0)].Cards + random.NextDouble());
        if (rich < 0)
            return false;
        for (var i = 0; i < usesInOneWord; i++)
            plan.Needs[rich].Copies.Add(given[i % given.Count]);
        for (var left = uses - usesInOneWord; left > 0; left--)
        {
            var open = steps.Where(s => plan.CanGrow(s) && plan.Needs[s].Copies.Count < plan.Needs[s].Cards - 1).ToList();
            if (open.Count == 0)
                return false;
            var step = open.MinBy(s => 3 * plan.Needs[s].Copies.Count + plan.Needs[s].Length + random.NextDouble());
            plan.Needs[step].Copies.Add(given.MinBy(g => plan.Needs[step].Copies.Count(c => c.Source == g.Card) + random.NextDouble()));
        }

        return true;
    }
}
