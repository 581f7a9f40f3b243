using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// Golden or silver cards. They lie free beside the figure from the start and their letters go into many words:
/// so many in all, and so many in one word.
/// </summary>
/// <param name="Place">Where in the list of letters to begin, so that not all boards have the same ones.</param>
internal sealed record Precious(CardType Kind, int Cards, int Uses, int UsesInOneWord, int Place) : IStack
{
    /// <summary>Useful ones. Any two that follow each other are a vowel and a consonant.</summary>
    private const string Letters = "ESAROTINEDAL";

    /// <summary>A silver card breaks at the fifth word.</summary>
    private const int SilverWords = 5;

    /// <summary>How many cards the first words may take of their own, so that all copies find room in them.</summary>
    public static IEnumerable<int> FirstSteps(List<Precious> all, double average)
    {
        var most = all.Select(p => p.UsesInOneWord).DefaultIfEmpty(0).Max();
        if (most > 2)
            yield return Course.MaxCards - most;
        var perWord = (all.Sum(p => p.Uses) + SilverWords - 1) / SilverWords;
        for (var step = most > 2 ? 1 : 0; step < SilverWords && perWord > 1; step++)
            yield return Math.Clamp((int)average, Course.MinCards, Course.MaxCards - perWord);
    }

    public bool Plan(StackPlan plan, Random random)
    {
        var given = new List<(string Letter, int Card)>();
        for (var i = 0; i < Cards; i++)
        {
            if (plan.NextCharm() is not { } card)
                return false;
            given.Add((FreeLetter(plan, random), card));
            plan.Cards.Add((card, Kind, "", given[^1].Letter));
        }

        var first = given.Max(g => plan.Course.Seen[g.Card]);
        var words = Kind == CardType.Silver ? Math.Min(SilverWords, plan.Needs.Length - first) : plan.Needs.Length - first;
        var steps = Enumerable.Range(first, Math.Max(0, words)).ToList();
        var roomy = steps.FindAll(s => plan.IsOpen(s) && plan.Needs[s].Length + UsesInOneWord <= Course.MaxCards);
        if (roomy.Count == 0)
            return false;
        var rich = roomy.MinBy(s => plan.Needs[s].Length + random.NextDouble());
        for (var i = 0; i < UsesInOneWord; i++)
            plan.Needs[rich].Copies.Add(given[i % given.Count]);
        for (var left = Uses - UsesInOneWord; left > 0; left--)
        {
            var open = steps.FindAll(s => plan.CanGrow(s) && plan.Needs[s].Copies.Count < plan.Needs[s].Cards - 1);
            if (open.Count == 0)
                return false;
            var need = plan.Needs[open.MinBy(s => 3 * plan.Needs[s].Copies.Count + plan.Needs[s].Length + random.NextDouble())];
            need.Copies.Add(given.MinBy(g => need.Copies.Count(c => c.Source == g.Card) + random.NextDouble()));
        }

        return true;
    }

    /// <summary>Mostly the next letter of the list that no other stacked card gives.</summary>
    private string FreeLetter(StackPlan plan, Random random)
    {
        var free = Enumerable.Range(Place, Letters.Length).Select(i => Letters[i % Letters.Length].ToString())
            .Where(l => plan.Cards.All(c => c.Letter != l)).ToList();
        return free[random.Next(4) == 0 ? 1 : 0];
    }
}
