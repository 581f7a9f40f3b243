using MainGame;

namespace Cardwise.Boards;

/// <summary>An enchanted card that gives a letter twice to a word that is settled beforehand.</summary>
sealed class TwinLetter(string word, string letter) : IStack
{
    public string Word { get; } = word;

    /// <summary>One in the first of the words that has a letter twice.</summary>
    public static TwinLetter? In(IEnumerable<Word> words) =>
        words.Select(w => (w.Text, Twin: w.Cards.GroupBy(c => c).FirstOrDefault(g => g.Count() == 2)))
            .Where(w => w.Twin != null).Select(w => new TwinLetter(w.Text, w.Twin!.Key)).FirstOrDefault();

    public bool Plan(StackPlan plan, Random random)
    {
        var step = plan.Settled.FindIndex(w => w.Text == Word);
        var card = plan.Course.Steps[step].MinBy(c => Math.Abs(plan.Shape.Spots[c].X) + random.Next(60));
        plan.Needs[step].Copies.Add((letter, card));
        plan.Needs[step].Own.Add((letter, card));
        plan.Cards.Add((card, CardType.Enchanted, "2", letter));
        return true;
    }
}
